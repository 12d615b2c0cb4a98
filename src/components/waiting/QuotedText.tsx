import Quote from 'lucide-react-native/icons/quote'
import { StyleSheet, Text, View } from 'react-native'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { VectorIcon } from '@/types/vectorIcon'

/** Words between asterisks are marked; a picture may end the line. */
type Line = string | [text: string, picture: VectorIcon]

/** Says in large capitals, between quotation marks, why there is nothing to see. */
export function QuotedText({ lines }: { lines: Line[] }) {
  return (
    <View>
      {lines.map((line, index) => {
        const [text, picture] = typeof line === 'string' ? [line] : line
        return (
          <View key={text} style={styles.line}>
            {index === 0 && (
              <View style={styles.opening}>
                <Mark />
              </View>
            )}
            <Text style={styles.text}>
              {text.split('*').map((run, place) =>
                place % 2 ? (
                  <Text key={run} style={styles.marked}>
                    {run}
                  </Text>
                ) : (
                  run
                ),
              )}
            </Text>
            {picture && <Vector icon={picture} size={pt(52)} color={COLORS.weightBlack} />}
            {index === lines.length - 1 && <Mark />}
          </View>
        )
      })}
    </View>
  )
}

const Mark = () => <Vector icon={Quote} size={pt(30)} color={COLORS.weightBlack} />

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: pt(10) },
  opening: { transform: [{ rotate: '180deg' }], alignSelf: 'flex-start' },
  text: { ...FONTS.SFProText300Italic, fontSize: pt(48), lineHeight: pt(68), color: COLORS.weightBlack },
  marked: { ...FONTS.SFProText700, fontStyle: 'normal', backgroundColor: '#6FCF97' },
})
