import { useCallback, useEffect, useState } from 'react'
import { getCreatorCenterData } from '@/actions/home/home'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/** The bootcamp's lessons, loaded anew when a page of theirs opens. */
export function useLessons() {
  const dispatch = useAppDispatch()
  const lessons = useAppSelector(state => state.home.creatorCenterData)
  const hasFailed = useAppSelector(({ home }) => home.creatorCenterError || !home.creatorCenterData.length)
  const [isLoading, setIsLoading] = useState(true)

  const reload = useCallback(() => {
    setIsLoading(true)
    void dispatch(getCreatorCenterData('lessons')).then(() => setIsLoading(false))
  }, [dispatch])

  useEffect(reload, [reload])

  return { lessons, isLoading, hasFailed, reload }
}
