import X from 'lucide-react-native/icons/x'
import { useEffect, useRef, useState } from 'react'
// biome-ignore lint/style/noRestrictedImports: an empty area, not a button
import { Pressable, StyleSheet, Switch, Text, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { StorageUtil } from '@/core/storage/StorageUtil'

/** The client reads it before every request. */
const KEY = 'KELPA_SWITCH_TEST_MODE'
const TAPS = 10
/** Milliseconds between two taps of a series. */
const LONGEST_GAP = 500

/** Ten quick taps on this empty area open a menu for developers. */
export function SwitchSheet() {
  const taps = useRef({ count: 0, last: 0 })
  const [isOpen, setIsOpen] = useState(false)

  const onPressBlankBtn = () => {
    const now = Date.now()
    const { count, last } = taps.current
    taps.current = { count: now - last > LONGEST_GAP ? 1 : count + 1, last: now }
    if (taps.current.count < TAPS) return
    taps.current.count = 0
    setIsOpen(true)
  }

  const close = () => setIsOpen(false)

  return (
    <>
      <Pressable accessible={false} tabIndex={-1} style={styles.area} onPress={onPressBlankBtn} />
      <CActionSheet
        id="switchSheetRef"
        accessibilityLabel="Developers Menu"
        showSheet={isOpen}
        closeOnTouchBackdrop={false}
        onClose={close}
        showModeRender={<DevelopersMenu onClose={close} />}
      />
    </>
  )
}

function DevelopersMenu({ onClose }: { onClose: () => void }) {
  const [isTestUser, setIsTestUser] = useState(false)

  useEffect(() => {
    void StorageUtil.get(KEY).then(value => setIsTestUser(value === true))
  }, [])

  const onValueChange = async () => {
    await StorageUtil.save(KEY, !isTestUser)
    setIsTestUser(!isTestUser)
  }

  return (
    <View style={styles.menu}>
      <View style={styles.row}>
        <LayerTitle text="Developers Menu" style={styles.title} />
        <IconButton accessibilityLabel="Close" type="image" source={X} style={styles.close} onPress={onClose} />
      </View>
      <View style={styles.line} />
      <View style={styles.row}>
        <Text style={styles.text}>Switch to test user</Text>
        <Switch
          accessibilityLabel="Switch to test user"
          value={isTestUser}
          onValueChange={onValueChange}
          trackColor={{ true: COLORS.weightBlack, false: '#eee' }}
          thumbColor="#fff"
          {...{ activeThumbColor: '#fff' }} // browsers colour it apart
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  area: { alignSelf: 'stretch', height: pt(200), marginTop: pt(20) },
  menu: { paddingHorizontal: pt(32), paddingBottom: pt(120) },
  row: { height: pt(88), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { ...FONTS.SFProText600, fontSize: pt(28), color: COLORS.weightBlack },
  text: { ...FONTS.SFProText400, fontSize: pt(28), color: COLORS.weightBlack },
  close: { width: pt(40), height: pt(40) },
  line: { height: pt(0.5), marginHorizontal: pt(-32), marginBottom: pt(32), backgroundColor: COLORS.gray11 },
})
