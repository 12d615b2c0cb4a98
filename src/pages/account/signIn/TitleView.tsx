import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { ScreenTitle } from '@/components/header/ScreenTitle'
import { Logo } from '@/components/pictures/Logo'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/** The app's name over what the screen is for. */
export function TitleView({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.column, style]}>
      <View style={styles.logo}>
        <Logo width={264} />
      </View>
      <ScreenTitle text={title} style={styles.title} />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginTop: pt(220), marginBottom: pt(88) },
  logo: { height: pt(92), justifyContent: 'center' },
  title: { ...FONTS.Futura500, marginTop: pt(32), fontSize: pt(48), lineHeight: pt(56), color: COLORS.weightBlack },
})
