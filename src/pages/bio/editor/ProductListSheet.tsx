import { useNavigation } from '@react-navigation/native'
import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import Trash from 'lucide-react-native/icons/trash-2'
import { useCallback, useEffect, useState } from 'react'
import { FlatList, StyleSheet, Text, View, type ViewToken } from 'react-native'
import { checkGotItStep } from '@/actions/app/guide'
import { deleteProductFromPost } from '@/actions/product/deleteProductFromPost'
import { setListTrackMap } from '@/actions/tracking/trackList'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { TextButton } from '@/components/buttons/TextButton'
import { GuidePop } from '@/components/guidance/GuidePop'
import { SwipeableRow } from '@/components/lists/SwipeableRow'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { ProductRow } from '@/components/products/ProductRow'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showModal } from '@/core/messages/showModal'
import { trackClick } from '@/core/tracking/track'
import {
  PRODUCT_EDIT_TYPE,
  PRODUCT_FROM_POSITION,
  setCurrentProductEditType,
  setCurrentProductFromPosition,
} from '@/store/editorPosition'
import { editedPost } from '@/store/post'
import { setCurrentEditProduct } from '@/store/product'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import type { Product } from '@/types/product'
import { GUIDE_POPS } from '@/utils/guidePops'

interface ProductListSheetProps {
  addProductPressed: () => void
  closeSheet: () => void
}

/** The products of the post that the creator pressed: to look at, to take off and to add to. */
export function ProductListSheet({ addProductPressed, closeSheet }: ProductListSheetProps) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const products = useAppSelector(state => editedPost(state)?.products) ?? []
  const postId = useAppSelector(state => state.post.currentEditPost.item?.id ?? '')
  const [isRowOpen, setRowOpen] = useState(false)

  useEffect(() => {
    dispatch(resetListTrackMapAndPending())
    void dispatch(checkGotItStep(GUIDE_POPS.manageProduct))
    return () => void dispatch(resetListTrackMapAndPending())
  }, [dispatch])

  const click = (eventName: string, area: string, details?: object) =>
    trackClick(dispatch, {
      eventName,
      spmCurr: `vavorudi.bioedit.${area}`,
      eventData: { post_id: postId, ...details },
    })
  const noteShown = useCallback(
    ({ changed }: { changed: ViewToken<Product>[] }) =>
      dispatch(setListTrackMap({ path: 'ProductListSheetList', data: changed.map(shownRow(postId)) })),
    [postId, dispatch],
  )

  const openProduct = (product: Product, index: number) => {
    const { skuProductId, spuProductId } = product.sku
    click('post_pro_click', `post_product.${index + 1}`, {
      sku_id: skuProductId,
      spu_id: spuProductId,
      pos: index + 1,
      link_url: '',
      spm_link: '',
    })
    closeSheet()
    dispatch(setCurrentProductEditType(PRODUCT_EDIT_TYPE.FOR_EDIT))
    dispatch(setCurrentProductFromPosition(PRODUCT_FROM_POSITION.PRODUCT_POST))
    dispatch(setCurrentEditProduct({ data: product }))
    navigation.navigate('ProductEdit')
  }
  const remove = (item: Product, index: number, closeRow: () => void) => {
    click('post_lists_pid_del_click', 'lists_del_pid', { product_id: index + 1 })
    const isLast = products.every(other => other === item || other.fetchingProductDelete)
    showModal({
      title: 'Remove this product?',
      desc: isLast ? 'This post won’t be exposed to your audience.' : undefined,
      cancelText: 'Nope',
      okText: 'Sure',
      onCancel: closeRow,
      onOk: () => {
        closeRow()
        void dispatch(deleteProductFromPost({ item }))
      },
    })
  }

  return (
    <View>
      <View style={styles.header}>
        <LayerTitle text={`Product list｜${products.length}`} style={styles.title} />
        <IconButton
          accessibilityLabel="Back"
          type="image"
          source={ArrowLeft}
          style={styles.back}
          onPress={() => {
            click('post_lists_hide_click', 'lists_back_btn')
            closeSheet()
          }}
        />
      </View>
      {products.length === 0 ? (
        <View style={styles.empty}>
          <Text style={styles.emptyTitle}>DON'T FORGET TO ADD PRODUCTS!</Text>
          <Text style={styles.emptyText}>Posts with no products won’t be exposed to{'\n'}your audience.</Text>
        </View>
      ) : (
        <FlatList
          data={products}
          keyExtractor={({ sku }) => sku.skuProductId}
          scrollEnabled={!isRowOpen}
          nestedScrollEnabled
          onViewableItemsChanged={noteShown}
          style={styles.list}
          renderItem={({ item, index }) => (
            <SwipeableRow
              onSwipeableOpen={() => setRowOpen(true)}
              onSwipeableClose={() => setRowOpen(false)}
              rightButtonOptions={{
                title: 'Remove',
                icon: Trash,
                color: COLORS.weightBlack,
                width: pt(127),
                onPress: close => remove(item, index, close),
              }}
            >
              <DefaultButton activeOpacity={0.8} onPress={() => openProduct(item, index)} style={styles.row}>
                <ProductRow productItem={item} index={index} />
              </DefaultButton>
            </SwipeableRow>
          )}
        />
      )}
      <TextButton
        title="Add products"
        color="black"
        onPress={() => {
          click('post_lists_add_pro_click', 'lists_add_pro')
          addProductPressed()
        }}
        style={styles.add}
      />
      <GuidePop id="manageProduct" style={styles.guide} />
    </View>
  )
}

const shownRow =
  (postId: string) =>
  ({ item: { sku }, index }: ViewToken<Product>) => {
    const place = (index ?? 0) + 1
    return {
      viewableItemKey: sku.skuProductId,
      eventName: 'post_pro_lists_expo',
      spmCurr: `vavorudi.bioedit.post_lists_area.${place}`,
      eventData: { post_id: postId, sku_id: sku.skuProductId, spu_id: sku.spuProductId, pos: place },
    }
  }

const styles = StyleSheet.create({
  header: {
    height: pt(80),
    paddingHorizontal: pt(32),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { ...FONTS.SFProText600, fontSize: pt(30), lineHeight: pt(40), color: COLORS.weightBlack },
  back: { width: pt(40), height: pt(40) },
  // Three and a half rows: the half one tells that there are more.
  list: { flexGrow: 0, maxHeight: 3 * pt(296) + pt(100) },
  row: { backgroundColor: COLORS.white },
  empty: {
    height: pt(289),
    marginHorizontal: pt(32),
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(16),
    borderRadius: pt(8),
    backgroundColor: COLORS.gary2,
  },
  emptyTitle: { ...FONTS.SFProText600, fontSize: pt(28), color: COLORS.weightBlack },
  emptyText: { ...FONTS.SFProText400, textAlign: 'center', fontSize: pt(26), lineHeight: pt(38), color: COLORS.gray14 },
  add: { alignSelf: 'center', width: pt(686), height: pt(80), marginTop: pt(24) },
  guide: { bottom: pt(600) },
})
