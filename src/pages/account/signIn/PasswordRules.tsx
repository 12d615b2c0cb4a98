import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { checkPsw } from './accountChecks'

/** What a new password must be; each rule tells by its colour whether it is kept. */
export function PasswordRules({ password }: { password: string }) {
  // grey until something has been typed
  const [isJudged, setIsJudged] = useState(password !== '')
  if (password && !isJudged) setIsJudged(true)

  const colorOf = (isKept: boolean) => (!isJudged ? COLORS.gray14 : isKept ? KEPT : COLORS.red)
  return (
    <View style={styles.list}>
      <Rule text="8 or more characters." color={colorOf(password.length >= 8)} />
      <Rule text="Password must contain letters and numbers." color={colorOf(checkPsw(password).success)} />
    </View>
  )
}

function Rule({ text, color }: { text: string; color: string }) {
  return (
    <View style={styles.rule}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text style={[styles.text, { color }]}>{text}</Text>
    </View>
  )
}

/** A little darker than elsewhere, to be readable. */
const KEPT = '#1E8449'

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', marginHorizontal: pt(32), marginBottom: pt(28) },
  rule: { flexDirection: 'row', alignItems: 'center', gap: pt(10) },
  dot: { width: pt(8), height: pt(8), borderRadius: pt(4) },
  text: { ...FONTS.SFProText400, fontSize: pt(22), lineHeight: pt(32) },
})
