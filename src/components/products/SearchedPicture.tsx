import { useNavigation } from '@react-navigation/native'
import Crop from 'lucide-react-native/icons/crop'
import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'

/** What a picture search was made for, above its results. A tap leads back to cut out something else. */
export function SearchedPicture() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const uri = useAppSelector(({ product }) => product.localSearchImageUrl || product.searchImageUrl)
  const lack = useAppSelector(whyEmpty)
  const origin = useAppSelector(state => state.camera.visualSearchFrom)

  useEffect(() => {
    if (!lack) return
    const spmCurr = `vavorudi.visualsearch_list.${lack}_resel_click`
    trackPageExposure(dispatch, { eventName: `visualsearch_list_${lack}_expo`, spmCurr })
  }, [dispatch, lack])

  function selectAgain() {
    trackClick(dispatch, lack ? emptyClick(lack) : CLICKS[origin])
    navigation.goBack()
  }

  return (
    <View style={styles.card}>
      <DefaultButton accessibilityLabel="Select another section" style={styles.frame} onPress={selectAgain}>
        <Image source={{ uri }} style={styles.picture} />
        <View style={styles.corner}>
          <Vector icon={Crop} size={pt(28)} color={COLORS.white} />
        </View>
      </DefaultButton>
      <Text style={styles.text}>Click the image to select the section you want to search.</Text>
    </View>
  )
}

/** Everything that was found is on the post already, or nothing was found. Who searches anew doesn't know yet. */
function whyEmpty({ product }: RootState) {
  if (product.fetchingProductList || product.fetchingForFilterOrSortBy) return undefined
  if (product.productListEmptyForAddAll) return 'addall'
  return product.productListDone && !product.productList.data?.length && 'norec'
}

const emptyClick = (lack: string) => ({
  eventName: `visualsearch_list_${lack}_resel_click`,
  spmCurr: `vavorudi.visualsearch_list.${lack}_resel_click`,
})

const CLICKS = {
  HOME: {
    eventName: 'homepage_visualsearch_list_resel_click',
    spmCurr: 'vavorudi.homepage_visualsearch_list_.resel_click',
  },
  POST: {
    eventName: 'addpost_visualsearch_list_resel_click',
    spmCurr: 'vavorudi.addpost_visualsearch_list.resel_click',
  },
  PRODUCT: {
    eventName: 'addproduct_visualsearch_list_resel_click',
    spmCurr: 'vavorudi.addproduct_visualsearch_list_.resel_click',
  },
  '': { eventName: '', spmCurr: '' },
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(24),
    height: pt(184),
    marginHorizontal: pt(32),
    paddingHorizontal: pt(18),
    borderBottomWidth: pt(4),
    backgroundColor: COLORS.gary2,
  },
  frame: { width: pt(148), height: pt(148), backgroundColor: COLORS.white },
  picture: { width: pt(148), height: pt(148) },
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    padding: pt(6),
    borderTopLeftRadius: pt(16),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  text: { ...FONTS.SFProText300, flex: 1, fontSize: pt(26), lineHeight: pt(36), color: COLORS.weightBlack },
})
