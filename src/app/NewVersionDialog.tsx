import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Dialog } from '@/components/overlays/Dialog'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface NewVersionDialogProps {
  visible: boolean
  version: string
  /** Called when the dialog has been seen for a moment. */
  onShown: () => void
  onUpdate: () => void
  onRefuse: () => void
}

/** Stays until the app is updated or closed. */
export function NewVersionDialog({ visible, version, onShown, onUpdate, onRefuse }: NewVersionDialogProps) {
  const reportShown = useEffectEvent(onShown)

  useEffect(() => {
    if (!visible) return
    const timer = setTimeout(reportShown, 1000)
    return () => clearTimeout(timer)
  }, [visible])

  return (
    <Dialog visible={visible} level="alert" accessibilityLabel="New Version" style={styles.box}>
      <View style={styles.titleBar}>
        <Leaves />
        <LayerTitle text="New Version" style={styles.title} />
        <Text style={styles.tag}>V{version}</Text>
      </View>
      <Text style={styles.greeting}>Dear User</Text>
      <Text style={styles.message}>For more features and a better user experience, please upgrade this app.</Text>
      <View style={styles.footer}>
        <DefaultButton activeOpacity={0.6} style={[styles.button, styles.update]} onPress={onUpdate}>
          <Text style={[styles.buttonText, { color: COLORS.white }]}>Update</Text>
        </DefaultButton>
        <DefaultButton activeOpacity={0.6} style={styles.button} onPress={onRefuse}>
          <Text style={[styles.buttonText, { color: COLORS.gray14 }]}>Not now</Text>
        </DefaultButton>
      </View>
    </Dialog>
  )
}

/** The logo's leaves, grown over the title bar. */
function Leaves() {
  return (
    <Svg style={StyleSheet.absoluteFill} viewBox="0 0 580 140" preserveAspectRatio="xMidYMid slice">
      <Path d="M-20 150C70 140 140 80 160-30 40-10-30 50-20 150z" fill={COLORS.green} opacity={0.16} />
      <Path d="M420 160c10-90 80-150 180-170 0 110-60 170-180 170z" fill={COLORS.green} opacity={0.1} />
    </Svg>
  )
}

const styles = StyleSheet.create({
  box: { width: pt(580), height: pt(560) },
  titleBar: { height: pt(140), backgroundColor: '#eee', overflow: 'hidden' },
  title: { ...FONTS.SFProText600, fontSize: pt(40), lineHeight: pt(140), textAlign: 'center', color: '#000' },
  tag: {
    ...FONTS.SFProText300,
    position: 'absolute',
    top: pt(20),
    right: pt(110),
    minWidth: pt(80),
    height: pt(32),
    borderRadius: pt(16),
    borderBottomLeftRadius: 0,
    overflow: 'hidden',
    backgroundColor: COLORS.black,
    fontSize: pt(20),
    lineHeight: pt(32),
    textAlign: 'center',
    color: COLORS.white,
  },
  greeting: {
    ...FONTS.SFProText600,
    marginTop: pt(40),
    marginBottom: pt(20),
    paddingHorizontal: pt(48),
    fontSize: pt(28),
    color: '#000',
  },
  message: { ...FONTS.SFProText300, paddingHorizontal: pt(48), fontSize: pt(26), lineHeight: pt(32), color: '#000' },
  footer: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: pt(196),
    alignItems: 'center',
    paddingVertical: pt(20),
    borderTopWidth: pt(1),
    borderColor: COLORS.gary3,
    backgroundColor: COLORS.white,
  },
  button: { width: pt(484), height: pt(80) },
  update: { marginBottom: pt(10), backgroundColor: '#000' },
  buttonText: { ...FONTS.SFProText300, fontSize: pt(28), lineHeight: pt(80), textAlign: 'center' },
})
