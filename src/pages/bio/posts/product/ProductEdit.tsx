import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackPageLoad, trackStay } from '@/core/tracking/track'
import { setCurrentEditProductNext } from '@/store/product'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { ProductEarnings } from './ProductEarnings'
import { ProductFacts } from './ProductFacts'
import { ProductPictures } from './ProductPictures'
import { useCopyLink } from './useCopyLink'

/** One product of the shop or of a post. The pictures of those made from an address can be changed. */
export function ProductEdit() {
  const dispatch = useAppDispatch()
  const product = useAppSelector(state => state.product.currentEditProduct.data)
  const isInRetailers = useAppSelector(
    state => state.editorPosition.currentProductEditPosition === 'FOR_REATILERS_SHOW',
  )
  const copyLink = useCopyLink(product)
  const isEditable = product?.from === 'Converts'

  useEffect(() => {
    dispatch(setCurrentEditProductNext({}))
  }, [dispatch])
  useFocusEffect(
    useCallback(() => {
      const [page, spmCurr] = isEditable ? ['edit_product', 'vavorudi.edp'] : ['pd', 'vavorudi.pd']
      trackPageLoad(dispatch, { eventName: `${page}_pv`, spmCurr })
      return () => trackStay(dispatch, { eventName: `bounce_${page}`, spmCurr })
    }, [dispatch, isEditable]),
  )

  if (!product) return null
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <ProductEarnings product={product} />
        {isEditable && (
          <View style={styles.intro}>
            <Text accessibilityRole="header" style={styles.heading}>
              Edit product details
            </Text>
            <Text style={styles.hint}>You may manually change product images below.</Text>
          </View>
        )}
        <ProductPictures product={product} isEditable={isEditable} />
        <ProductFacts product={product} isEditable={isEditable} />
      </ScrollView>
      {isInRetailers && (
        <DefaultButton style={styles.copy} onPress={copyLink}>
          <Text style={styles.copyText}>Copy Link</Text>
        </DefaultButton>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.white },
  content: { paddingHorizontal: pt(30), paddingTop: pt(24), paddingBottom: pt(280) },
  intro: { paddingVertical: pt(24), borderBottomWidth: pt(2), borderBottomColor: COLORS.gray5, gap: pt(8) },
  heading: { ...FONTS.SFProText600, fontSize: pt(32), color: COLORS.weightBlack },
  hint: { ...FONTS.SFProText400, fontSize: pt(26), color: COLORS.gray14 },
  copy: {
    position: 'absolute',
    bottom: pt(176),
    left: pt(32),
    right: pt(32),
    height: pt(80),
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: pt(8),
    backgroundColor: COLORS.weightBlack,
  },
  copyText: { ...FONTS.SFProText600, fontSize: pt(28), color: COLORS.white },
})
