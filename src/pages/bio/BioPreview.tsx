import { useCallback, useEffect, useState } from 'react'
import { getCollectionsList } from '@/actions/bio/collections'
import { getMyTemplateDetail } from '@/actions/bio/pages'
import { showWholeShop } from '@/actions/bio/post'
import { useInFront } from '@/components/screens/useInFront'
import { useVisit } from '@/components/screens/useVisit'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { EDITOR_STATUS_ENUM, setCurrentEditorPlatformPosition } from '@/store/editorPosition'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'
import { PageWithShop } from './editor/PageWithShop'
import { ShopTile } from './editor/ShopTile'
import { isUnpublished } from './isUnpublished'
import { useLeaveWithoutPage } from './useLeaveWithoutPage'

const renderTile = ({ item }: { item: FeedEntry }) => <ShopTile entry={item} />

const isPublished = (entry: FeedEntry) => !isUnpublished(entry)

/** The open page as its visitors see it. */
export function BioPreview() {
  const dispatch = useAppDispatch()
  const page = useAppSelector(state => state.editor.myTemplateDetail.data)
  const [headHeight, setHeadHeight] = useState(0)
  const [hasFailed, setFailed] = useState(false)
  useLeaveWithoutPage(hasFailed && !page)

  const isInFront = useInFront()
  useVisit(
    useCallback(() => {
      if (!isInFront) return
      dispatch(setCurrentEditorPlatformPosition(EDITOR_STATUS_ENUM.PREVIEW))
      return () => void dispatch(setCurrentEditorPlatformPosition(EDITOR_STATUS_ENUM.EDITOR))
    }, [isInFront, dispatch]),
  )

  const loadShop = useCallback(() => {
    dispatch(showWholeShop)
    void dispatch(getCollectionsList())
  }, [dispatch])
  useEffect(loadShop, [loadShop])

  // Only a link comes here past the editor.
  const isAlone = !page
  const load = useCallback(async () => {
    setFailed(false)
    const { meta } = await dispatch(getMyTemplateDetail({ id: 0 }))
    setFailed(meta.requestStatus === 'rejected')
  }, [dispatch])
  useEffect(() => {
    if (isAlone) void load()
  }, [isAlone, load])

  const reload = () => {
    loadShop()
    void load()
  }
  if (hasFailed && !page) return <OfflinePage reload={reload} />
  if (!page) return <LoadingPage />
  return (
    <PageWithShop
      page={page}
      isFor={isPublished}
      renderTile={renderTile}
      headHeight={headHeight}
      onHeadHeight={setHeadHeight}
    />
  )
}
