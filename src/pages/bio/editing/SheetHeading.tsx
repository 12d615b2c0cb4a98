import { StyleSheet, Text } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/** Begins a part of a sheet. */
export function SheetHeading({ title, desc }: { title: string; desc?: string }) {
  return (
    <>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {desc !== undefined && <Text style={styles.desc}>{desc}</Text>}
    </>
  )
}

const styles = StyleSheet.create({
  title: { ...FONTS.SFProText500, fontSize: pt(24), lineHeight: pt(32), color: COLORS.weightBlack },
  desc: { ...FONTS.SFProText400, marginTop: pt(8), fontSize: pt(24), lineHeight: pt(32), color: COLORS.gray14 },
})
