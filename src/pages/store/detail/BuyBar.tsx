import { StyleSheet, View } from 'react-native'
import { DoubleTextButton } from '@/components/buttons/DoubleTextButton'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { hasShop } from '@/store/editor'
import { useAppSelector } from '@/store/rootStore'

interface BuyBarProps {
  siteName: string
  onAdd: () => void
  onBuy: () => void
}

/** Stays below a product's page while it scrolls. */
export function BuyBar({ siteName, onAdd, onBuy }: BuyBarProps) {
  const canAdd = useAppSelector(hasShop)
  return (
    <View style={styles.bar}>
      {canAdd && (
        <TextButton
          title="Add to my Bio shop"
          color="light"
          style={styles.half}
          textStyle={styles.addText}
          onPress={onAdd}
        />
      )}
      <DoubleTextButton
        title="BUY NOW"
        title2={`At ${siteName}`}
        color="black"
        style={canAdd ? styles.half : styles.whole}
        textStyle={styles.buyText}
        textStyle2={styles.site}
        onPress={onBuy}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: pt(22),
    paddingTop: pt(12),
    paddingBottom: pt(64),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.gray6,
    backgroundColor: COLORS.white,
  },
  half: { width: pt(332), height: pt(80) },
  whole: { width: pt(686), height: pt(80) },
  addText: { ...FONTS.SFProText500, fontSize: pt(28) },
  buyText: { ...FONTS.SFProText600, fontSize: pt(28), lineHeight: pt(34) },
  site: { ...FONTS.SFProText400, fontSize: pt(22), lineHeight: pt(28) },
})
