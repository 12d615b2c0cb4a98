import { useEffect, useEffectEvent } from 'react'
import { refreshConvertWebview } from '@/store/convert'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Answers the refresh button of the header, which asks through the state. */
export function useReload(reload: () => void) {
  const dispatch = useAppDispatch()
  const isAsked = useAppSelector(state => state.convert.refreshConvertWebview)

  const answer = useEffectEvent(() => {
    dispatch(refreshConvertWebview(false))
    reload()
  })
  useEffect(() => {
    if (isAsked) answer()
  }, [isAsked])
}
