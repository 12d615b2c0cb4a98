import CircleDollarSign from 'lucide-react-native/icons/circle-dollar-sign'
import Copy from 'lucide-react-native/icons/copy'
import Info from 'lucide-react-native/icons/info'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { AlertText } from '@/components/fields/AlertText'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { getCommissionView, showEstTitle, showPercentage } from '@/utils/commission'
import { useCopyLink, useProductLink } from './useCopyLink'

/** What the creator earns with a product, and the link that does it. */
export function ProductEarnings({ product }: { product: Product }) {
  const dispatch = useAppDispatch()
  const [isTipShown, setTipShown] = useState(false)
  const link = useProductLink(product)
  const copyLink = useCopyLink(product)
  const { commission, from, sku } = product
  const { price } = sku.price
  const { title, desc } = showEstTitle(commission, price)

  const copy = () => {
    const [code, page] = from === 'Converts' ? ['edit_product', 'edp'] : ['pd', 'pd']
    trackClick(dispatch, { eventName: `${code}_cp_link`, spmCurr: `vavorudi.${page}.cp_link` })
    copyLink()
  }

  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Vector icon={CircleDollarSign} size={pt(36)} color={COLORS.weightBlack} />
        <Text style={styles.earnings}>
          {title}
          {getCommissionView(commission, price)}
        </Text>
        {showPercentage(commission, price) && (
          <IconButton
            accessibilityLabel="About this commission"
            type="image"
            source={Info}
            color={COLORS.gray14}
            style={styles.info}
            onPress={() => setTipShown(!isTipShown)}
          />
        )}
        {isTipShown && (
          <AlertText role="status" style={styles.tip} text={`${desc} ${getCommissionView(commission, price, true)}`} />
        )}
      </View>
      <Text style={styles.regions}>Supported regions:US,AU,FR,GB,CN,etc.</Text>
      <View style={styles.linkBox}>
        <DefaultButton accessibilityLabel="Share product link" style={styles.linkTexts} onPress={copyLink}>
          <Text style={styles.linkTitle}>Share product link</Text>
          <Text numberOfLines={1} style={styles.link}>
            {link}
          </Text>
        </DefaultButton>
        <IconButton
          accessibilityLabel="Copy link"
          type="image"
          source={Copy}
          color={COLORS.weightBlack}
          style={styles.copy}
          onPress={copy}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { padding: pt(24), gap: pt(12), borderRadius: pt(12), backgroundColor: COLORS.gray9 },
  // over the lines below, which the tip covers
  row: { flexDirection: 'row', alignItems: 'center', gap: pt(12), zIndex: 1 },
  earnings: { ...FONTS.SFProText600, fontSize: pt(30), color: COLORS.weightBlack },
  info: { width: pt(32), height: pt(32), backgroundColor: 'transparent' },
  tip: {
    ...FONTS.SFProText400,
    position: 'absolute',
    top: '100%',
    left: 0,
    marginTop: pt(12),
    padding: pt(16),
    borderRadius: pt(8),
    fontSize: pt(24),
    color: COLORS.white,
    backgroundColor: COLORS.black2,
  },
  regions: { ...FONTS.SFProText400, fontSize: pt(24), color: COLORS.gray14 },
  linkBox: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(24),
    padding: pt(20),
    borderRadius: pt(8),
    backgroundColor: COLORS.white,
  },
  linkTexts: { flex: 1, gap: pt(6) },
  linkTitle: { ...FONTS.SFProText400, fontSize: pt(24), color: COLORS.gray14 },
  link: { ...FONTS.SFProText400, fontSize: pt(26), color: COLORS.weightBlack, textDecorationLine: 'underline' },
  copy: { width: pt(40), height: pt(40) },
})
