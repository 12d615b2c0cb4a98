import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { addProductsToMasnory, addProductsToPost } from '@/actions/product/addProducts'
import { TextButton } from '@/components/buttons/TextButton'
import { isSmallScreen } from '@/core/look/isSmallScreen'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { cleanProductItemChecked } from '@/store/product'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { PickListName } from '@/utils/pickPops'
import { trackPicked } from './pickEvents'
import { remainingCount } from './remainingCount'

const TARGETS = {
  ADD_PRODUCT_TO_POST: { title: 'Add to post', add: (list: PickListName) => addProductsToPost({ list }) },
  ADD_PRODUCT_TO_MASONRY: { title: 'Add Product', add: () => addProductsToMasnory() },
}

/** Adds the ticked products, or unticks them. */
export function AddBar({ list }: { list: PickListName }) {
  const dispatch = useAppDispatch()
  const { bottom } = useSafeAreaInsets()
  const position = useAppSelector(state => state.editorPosition.currentSearchPosition)
  const count = useAppSelector(state => state.product.productListCheckedCount)
  const target = TARGETS[position]
  const canAdd = useAppSelector(state => remainingCount(state) >= 0) && count > 0

  function cancel() {
    dispatch(trackPicked(list, 'cancel'))
    dispatch(cleanProductItemChecked())
  }

  function add() {
    dispatch(trackPicked(list, 'add'))
    void dispatch(target.add(list))
  }

  return (
    <View style={[styles.bar, { paddingBottom: Math.max(bottom, pt(isSmallScreen() ? 28 : 48)) }]}>
      <TextButton
        title="Cancel selected"
        color="light"
        disabled={!count}
        onPress={cancel}
        style={styles.button}
        textStyle={[styles.text, { color: count ? COLORS.weightBlack : COLORS.gray14 }]}
      />
      <TextButton
        title={canAdd ? `${target.title} ｜ ${count}` : target.title}
        color="black"
        disabled={!canAdd}
        onPress={add}
        style={[styles.button, !canAdd && styles.off]}
        textStyle={[styles.text, { color: canAdd ? COLORS.white : COLORS.gray14 }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: pt(32),
    paddingTop: pt(16),
    backgroundColor: COLORS.white,
  },
  button: { width: pt(332), height: pt(80) },
  off: { backgroundColor: COLORS.gary12 },
  text: { ...FONTS.SFProText400, fontSize: pt(28), lineHeight: pt(36) },
})
