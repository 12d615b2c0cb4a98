import { StyleSheet } from 'react-native'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { pt } from '@/core/look/pt'
import type { Retailer } from '@/types/product'
import { rateTitle } from '@/utils/retailerTerms'
import { CloseSheetButton } from './CloseSheetButton'
import { RateBlock } from './RateBlock'

interface RateSheetProps {
  retailer: Partial<Retailer>
  active: boolean
  onClose: () => void
}

/** What the retailer whose shop is open pays. */
export function RateSheet({ retailer, active, onClose }: RateSheetProps) {
  const title = rateTitle(retailer)
  return (
    <CActionSheet
      id="RateSheet"
      accessibilityLabel={title || 'Commission'}
      showSheet={active}
      onClose={onClose}
      sheetStyle={styles.sheet}
      showModeRender={
        <>
          <RateBlock retailer={retailer} />
          <CloseSheetButton title={title} retailer={retailer} onPress={onClose} />
        </>
      }
    />
  )
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: pt(32), gap: pt(24) },
})
