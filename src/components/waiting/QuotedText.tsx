import Quote from 'lucide-react-native/icons/quote'
import { StyleSheet, Text, View } from 'react-native'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { VectorIcon } from '@/types/vectorIcon'

/** Words between asterisks are marked; a picture may end the line. */
type Line = string | [text: string, picture: VectorIcon]

/** Says in large capitals, between quotation marks, why there is nothing to see. */
export function QuotedText({ lines, color = COLORS.weightBlack }: { lines: Line[]; color?: string }) {
  return (
    <View>
      {lines.map((line, index) => {
        const [text, picture] = typeof line === 'string' ? [line] : line
        return (
          <View key={text} style={styles.line}>
            {index === 0 && (
              <View style={styles.opening}>
                <Mark color={color} />
              </View>
            )}
            <Text style={[styles.text, { color }]}>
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
            {picture && <Vector icon={picture} size={pt(52)} color={color} />}
            {index === lines.length - 1 && <Mark color={color} />}
          </View>
        )
      })}
    </View>
  )
}

const Mark = ({ color }: { color: string }) => <Vector icon={Quote} size={pt(30)} color={color} />

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: pt(10) },
  opening: { transform: [{ rotate: '180deg' }], alignSelf: 'flex-start' },
  text: { ...FONTS.SFProText300Italic, fontSize: pt(48), lineHeight: pt(68) },
  marked: { ...FONTS.SFProText700, color: COLORS.weightBlack, fontStyle: 'normal', backgroundColor: '#6FCF97' },
})
