import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { checkGotItStep } from '@/actions/app/guide'
import { getCollectionDetail, getCollectionsList } from '@/actions/bio/collections'
import { getMyTemplateDetail } from '@/actions/bio/pages'
import { getPostList, showWholeShop } from '@/actions/bio/post'
import { getBioredirect } from '@/actions/bio/redirect'
import { aimProducts } from '@/actions/product/aimProducts'
import { GuidePop } from '@/components/guidance/GuidePop'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { useVisit } from '@/components/screens/useVisit'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { SkeletonScreen } from '@/components/waiting/SkeletonScreen'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { setPreviewSwitch } from '@/store/editor'
import { setCurrentGoBackActionSheet, setCurrentSearchPosition } from '@/store/editorPosition'
import { setShowPostSheet } from '@/store/post'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'
import type { ScreenProps } from '@/types/routes'
import { GUIDE_POPS } from '@/utils/guidePops'
import { FittingRoom } from './appearance/TryOn'
import { AddressRow } from './editor/AddressRow'
import { EditBottomBar } from './editor/EditBottomBar'
import { EditedTile } from './editor/EditedTile'
import { PageSharing } from './editor/PageSharing'
import { PageWithShop } from './editor/PageWithShop'
import { TileSheets } from './editor/TileSheets'
import { useEditedPage } from './useEditedPage'
import { useLeaveWithoutPage } from './useLeaveWithoutPage'

/** A page lower than this is still missing parts of itself. */
const WHOLE_HEAD = 300

const renderTile = ({ item, index }: { item: FeedEntry; index: number }) => <EditedTile entry={item} index={index} />

/** The creator's page, as it is and where it is edited. */
export function BioEdit({ route }: ScreenProps<'BioEdit'>) {
  const dispatch = useAppDispatch()
  const { id, page, hasFailed, reload } = useEditedPage(route.params?.id)
  const isLeaving = useLeaveWithoutPage(hasFailed, id)
  const isRefreshing = useAppSelector(state => state.editor.fetchingMyTemplateDetail)
  const isShopLoading = useAppSelector(state => state.post.fetchingPostList && !state.post.postListDone)
  const openCollection = useAppSelector(({ collections }) =>
    collections.changeClickCollection ? collections.itemCollectionDetailList.data?.id : undefined,
  )
  const [headHeight, setHeadHeight] = useState(0)
  const sharing = useRef<Pick<ShareHandle, 'show'>>(null)

  useEffect(() => {
    dispatch(showWholeShop)
    void dispatch(getCollectionsList())
    void dispatch(getBioredirect())
    void dispatch(checkGotItStep(GUIDE_POPS.createShop))
  }, [dispatch])
  useVisit(
    useCallback(() => {
      const endAim = dispatch(aimProducts('FOR_BIO'))
      return () => {
        endAim()
        // A link may have led away from an open sheet, or from a search for products: the next visit begins without.
        dispatch(setShowPostSheet(false))
        dispatch(setCurrentGoBackActionSheet(null))
        dispatch(setCurrentSearchPosition('ADD_PRODUCT_TO_MASONRY'))
      }
    }, [dispatch]),
  )

  const isWaiting = !page || headHeight < (isShopLoading ? WHOLE_HEAD : 1)
  useFocusEffect(
    useCallback(() => {
      dispatch(setPreviewSwitch(isWaiting))
    }, [isWaiting, dispatch]),
  )

  if (hasFailed && !isLeaving) return <OfflinePage reload={reload} />

  const refresh = () => {
    if (page) void dispatch(getMyTemplateDetail({ id: page.id }))
    void dispatch(getPostList())
    if (openCollection) void dispatch(getCollectionDetail({ id: openCollection }))
    void dispatch(getBioredirect())
  }
  return (
    <FittingRoom>
      <View style={styles.screen}>
        {page && (
          <TileSheets>
            <PageWithShop
              page={page}
              renderTile={renderTile}
              top={page.status === 'Published' && <AddressRow onShare={() => sharing.current?.show()} />}
              headHeight={headHeight}
              onHeadHeight={setHeadHeight}
              refreshControl={<KelpaRefreshControl isRefreshing={isRefreshing} onRefresh={refresh} />}
            />
          </TileSheets>
        )}
        {page && <EditBottomBar />}
        {isWaiting && (
          <View style={StyleSheet.absoluteFill}>
            <SkeletonScreen />
          </View>
        )}
        <PageSharing ref={sharing} />
        <GuidePop id="createShop" style={styles.guide} />
      </View>
    </FittingRoom>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  guide: { top: pt(480), minHeight: pt(320) },
})
