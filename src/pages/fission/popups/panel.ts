import { StyleSheet } from 'react-native'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'

/** What both kinds of pop-ups have in common. */
export const panel = StyleSheet.create({
  button: { width: pt(580), height: pt(92), marginTop: pt(40), alignSelf: 'center' },
  buttonText: { ...FONTS.SFProText600, fontSize: pt(32), lineHeight: pt(42) },
})
