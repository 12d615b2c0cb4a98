import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { placed } from '@/pages/fission/placed'
import { useAppSelector } from '@/store/rootStore'

/** How the campaign has ended. What stands between <b> and </b> is bold. */
export function ClosedInfo() {
  const text = useAppSelector(state => state.fission.terminationActivityDesc)
  return (
    <View style={styles.body}>
      <Text style={styles.text}>
        {placed(text.split(/<b>([\s\S]*?)<\/b>/)).map(({ key, item: run }) =>
          Number(key) % 2 ? (
            <Text key={key} style={styles.bold}>
              {run}
            </Text>
          ) : (
            run
          ),
        )}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  body: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: pt(72),
    paddingTop: pt(48),
    paddingBottom: pt(140),
  },
  text: { ...FONTS.SFProText300, fontSize: pt(28), lineHeight: pt(44), textAlign: 'center', color: COLORS.gray14 },
  bold: { ...FONTS.SFProText700, color: COLORS.weightBlack },
})
