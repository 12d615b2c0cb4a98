/*
 * Draws a theme as a small tile: its ground, an "Aa" in its heading font and ink, and two bars
 * styled like its buttons. It takes plain values and touches no page, so `ThemesPart` can use it
 * for the ready-made themes and for the page's earlier look alike.
 */
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { remChangePt } from '@/core/look/remChangePt'
import { set16ToRgb } from '@/utils/set16ToRgb'
import type { Theme } from './pageStyle'

/** A page in small, in the colours and the typeface of a theme. */
export function ThemePicture({ headingFont, ink, ground, opacity = 0.5, button }: Theme) {
  // Border values are web strings and are parsed. A radius of '25px' gives 25 and is capped at
  // pt(8); a missing or unreadable one gives 0. A width of '0.5px' gives 0.5 and so a hairline,
  // while '0px' gives none.
  const { borderRadius, backgroundColor, borderColor, borderWidth } = button
  return (
    <View style={[styles.page, { backgroundColor: set16ToRgb(ground, opacity) }]}>
      <Text style={[styles.name, remChangePt({ fontFamily: headingFont, color: ink })]}>Aa</Text>
      {['first', 'second'].map(key => (
        <View
          key={key}
          style={[
            styles.button,
            {
              borderRadius: Math.min(pt(8), Number.parseFloat(borderRadius ?? '0') || 0),
              backgroundColor,
              borderColor,
              borderWidth: Number.parseFloat(borderWidth ?? '0') ? StyleSheet.hairlineWidth : 0,
            },
          ]}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(6),
    borderRadius: pt(10),
    overflow: 'hidden',
  },
  name: { fontSize: pt(34), lineHeight: pt(42) },
  button: { width: pt(100), height: pt(14) },
})
