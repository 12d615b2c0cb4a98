import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { FittingText } from '@/platform/views/FittingText'
import type { RateRow } from '@/types/product'
import { ClampedText } from './ClampedText'
import { MoreButton } from './MoreButton'

/** What is paid for which orders; one row at a time shows its whole text. */
export function RateTable({ rows }: { rows: RateRow[] }) {
  const [openRow, setOpenRow] = useState<number>()
  return (
    <View>
      <View style={[styles.row, styles.head]}>
        <Text style={[styles.title, styles.rateCell]}>Commission</Text>
        <Text style={[styles.title, styles.conditionCell]}>Conditions</Text>
        <Text style={[styles.title, styles.countryCell]}>Countries</Text>
        <View style={styles.moreCell} />
      </View>
      {rows.map((row, index) => (
        <TableItem
          // biome-ignore lint/suspicious/noArrayIndexKey: rows have no name, and their order stays
          key={index}
          item={row}
          isTinted={index % 2 === 1}
          isOpen={index === openRow}
          onToggle={() => setOpenRow(index === openRow ? undefined : index)}
        />
      ))}
    </View>
  )
}

interface TableItemProps {
  item: RateRow
  isTinted: boolean
  isOpen: boolean
  onToggle: () => void
}

function TableItem({ item, isTinted, isOpen, onToggle }: TableItemProps) {
  const [isTooLong, setIsTooLong] = useState(false)
  const clamp = { lines: 2, isOpen, onTooLong: () => setIsTooLong(true), lineHeight: pt(32) }
  return (
    <View style={[styles.row, isTinted && styles.tinted, isOpen && styles.open]}>
      <FittingText style={[styles.rate, styles.rateCell]}>{item.rate || '0%'}</FittingText>
      <ClampedText {...clamp} style={[styles.text, styles.conditionCell]}>
        {item.condition}
      </ClampedText>
      <ClampedText {...clamp} style={[styles.text, styles.countryCell]}>
        {item.country.split(/,\s*/).join(', ')}
      </ClampedText>
      <View style={styles.moreCell}>
        {isTooLong && <MoreButton subject={`of ${item.rate}`} isOpen={isOpen} onPress={onToggle} />}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pt(14), paddingVertical: pt(16), paddingLeft: pt(12) },
  head: { height: pt(52), paddingVertical: 0, backgroundColor: COLORS.gray13 },
  tinted: { backgroundColor: COLORS.gray13 },
  // What was tapped stays where it is, however long the texts are.
  open: { alignItems: 'flex-start' },
  title: { ...FONTS.SFProText400, fontSize: pt(20), color: COLORS.gray14 },
  rateCell: { width: pt(129) },
  conditionCell: { flex: 1 },
  countryCell: { width: pt(150) },
  moreCell: { width: pt(44) },
  rate: { ...FONTS.SFProText700, fontSize: pt(32), lineHeight: pt(40), color: COLORS.weightBlack },
  text: { ...FONTS.SFProText300, fontSize: pt(24), color: COLORS.weightBlack },
})
