import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { forgetConversion } from '@/actions/retailers/convert'
import { TextButton } from '@/components/buttons/TextButton'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { copyText } from '@/core/messages/copyText'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { resetConvertData } from '@/store/convert'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Retailer } from '@/types/product'
import { hasFoundProduct } from '@/utils/hasFoundProduct'
import { rateArea, termsData } from '@/utils/retailerTerms'
import { CloseSheetButton } from './CloseSheetButton'
import { RateBlock } from './RateBlock'

interface ConvertResultProps {
  /** Copied when the conversion has made no link. */
  address: string
  /** Whose shop is open, if its terms are to be shown. */
  retailer?: Partial<Retailer>
}

/**
 * Offers the link that `getConvertData` has made of the shop page below. Products for a post or the creator's own shop
 * are picked on a screen of their own instead.
 */
export function ConvertResult({ address, retailer }: ConvertResultProps) {
  const dispatch = useAppDispatch()
  const product = useAppSelector(state => state.convert.convertData.data)
  const isForBio = useAppSelector(state => state.editorPosition.currentProductEditPosition === 'FOR_BIO')
  const isOpen = useAppSelector(state => state.convert.convertDataDone) && !(isForBio && hasFoundProduct(product))
  const close = () => dispatch(resetConvertData())

  // What another shop page was turned into, or was still to be, is of no use here.
  useEffect(() => {
    dispatch(forgetConversion())
    return () => dispatch(forgetConversion())
  }, [dispatch])

  const reportTerms = useEffectEvent(() => {
    if (retailer && !hasFoundProduct(product)) trackPageExposure(dispatch, rateArea(retailer))
  })
  useEffect(() => {
    if (isOpen) reportTerms()
  }, [isOpen])

  function copyLink() {
    if (retailer) {
      setNewGuidData('RETAILERS_COPYLINK')
      const eventData = termsData(retailer)
      trackClick(dispatch, { eventName: 'retailer_cp_link_click', spmCurr: 'vavorudi.retailer_det.cp_link', eventData })
    }
    dispatch(copyText(product?.shortUrl || retailer?.link || address, 'Product link copied to clipboard.'))
  }

  return (
    <CActionSheet
      id="ConvertResultSheet"
      accessibilityLabel="Your link"
      showSheet={isOpen}
      onClose={close}
      sheetStyle={styles.sheet}
      showModeRender={
        <>
          {retailer && <RateBlock retailer={retailer} />}
          {retailer && isForBio && <Text style={styles.hint}>Please make sure it’s a product URL.</Text>}
          <View>
            {retailer && (
              <NoviceGuidance guidKey="RETAILERS_COPYLINK" style={styles.bubble} imgstyle={styles.bubbleArrow} />
            )}
            <TextButton title="Copy link" color="black" style={styles.copy} onPress={copyLink} />
          </View>
          <CloseSheetButton title="KELPA Link" retailer={retailer} onPress={close} />
        </>
      }
    />
  )
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: pt(32), gap: pt(24) },
  hint: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(32), color: COLORS.gray14 },
  copy: { width: pt(686), height: pt(80) },
  bubble: { left: 0, bottom: pt(98), width: pt(540) },
  bubbleArrow: { marginLeft: pt(65) },
})
