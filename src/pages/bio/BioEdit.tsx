import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { ScrollView } from 'react-native'
import { getCollectionsList } from '@/actions/bio/collections'
import { getPostList } from '@/actions/bio/post'
import { ImageBackgroundCp } from '@/components/pictures/ImageBackgroundCp'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { SkeletonScreen } from '@/components/waiting/SkeletonScreen'
import { setPreviewSwitch } from '@/store/editor'
import { EDITOR_STATUS_ENUM, OFFLINEDESC, setCurrentEditorPlatformPosition } from '@/store/editorPosition'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { Footer } from './templates/Footer'
import { PageHead } from './templates/PageHead'
import { useEditedPage } from './useEditedPage'

/** The creator's page, as it is and where it is edited. */
export function BioEdit({ route }: ScreenProps<'BioEdit'>) {
  const dispatch = useAppDispatch()
  const { page, hasFailed, reload } = useEditedPage(route.params?.id)
  const hasShop = useAppSelector(state => !!state.post.postList.data?.length)

  useFocusEffect(
    useCallback(() => {
      dispatch(setCurrentEditorPlatformPosition(EDITOR_STATUS_ENUM.EDITOR))
    }, [dispatch]),
  )

  useEffect(() => {
    void dispatch(getPostList())
    void dispatch(getCollectionsList())
  }, [dispatch])

  const isWaiting = !page
  useEffect(() => {
    dispatch(setPreviewSwitch(isWaiting))
  }, [isWaiting, dispatch])

  if (hasFailed) return <OfflinePage desc={OFFLINEDESC.OFFINTERENT} reload={reload} />
  if (!page) return <SkeletonScreen />

  const { parentId, templateOptions } = page
  return (
    <ImageBackgroundCp moduleName={parentId} block={templateOptions}>
      <ScrollView>
        <PageHead page={page} />
        <Footer moduleName={parentId} element={templateOptions} showEmptyContainer={!hasShop} />
      </ScrollView>
    </ImageBackgroundCp>
  )
}
