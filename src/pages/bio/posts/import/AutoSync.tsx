import CircleHelp from 'lucide-react-native/icons/circle-question-mark'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { Switch } from '@/components/fields/Switch'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { SheetTitle } from '@/components/overlays/SheetTitle'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { setIGAutoSaveCurrentStatus } from '@/store/post'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { timeText } from '@/utils/dateText'

/** Whether later posts come by themselves; "Save" in the header stores it. */
export function AutoSync() {
  const dispatch = useAppDispatch()
  const [isHelpOpen, setHelpOpen] = useState(false)
  const stored = useAppSelector(state => state.post.IGAutoSaveOriginStatus) || undefined
  const current = useAppSelector(state => state.post.IGAutoSaveCurrentStatus)
  const isOn = current ? current === 'true' : stored?.value === '' || stored?.value === 'true'

  const turn = (on: boolean) => {
    trackClick(dispatch, {
      eventName: 'rsync_click',
      spmCurr: 'vavorudi.sp.rsync_btn',
      eventData: { confirm: on ? 'open' : 'close' },
    })
    dispatch(setIGAutoSaveCurrentStatus(on ? 'true' : 'false'))
  }

  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.text}>Automatically sync my lastest posts.</Text>
          <IconButton
            accessibilityLabel="Help"
            type="image"
            source={CircleHelp}
            color={COLORS.gray14}
            style={styles.help}
            onPress={() => setHelpOpen(!isHelpOpen)}
          />
        </View>
        <Text style={styles.time}>Last sync: {timeText(stored?.metadata?.updatedTime || Date.now())}</Text>
      </View>
      <Switch accessibilityLabel="Automatically sync my lastest posts." value={isOn} onValueChange={turn} />
      <CActionSheet
        id="shop"
        accessibilityLabel="Help"
        showSheet={isHelpOpen}
        onClose={() => setHelpOpen(false)}
        showFooter
        footerOpt={{ footerTitle: 'Help' }}
        showModeRender={
          <>
            <SheetTitle title="Help" onClose={() => setHelpOpen(false)} />
            <Text style={styles.explanation}>
              You can choose to automatically sync future posts from this account to Kelpa. These posts won’t be
              publicly available until you add products to them.
            </Text>
          </>
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: pt(32),
    paddingVertical: pt(24),
    borderBottomWidth: pt(2),
    borderBottomColor: COLORS.gray5,
  },
  texts: { gap: pt(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: pt(12) },
  text: { ...FONTS.SFProText400, fontSize: pt(28), color: COLORS.weightBlack },
  help: { width: pt(32), height: pt(32) },
  time: { ...FONTS.SFProText400, fontSize: pt(24), color: COLORS.gray14 },
  explanation: {
    ...FONTS.SFProText400,
    fontSize: pt(28),
    lineHeight: pt(42),
    color: COLORS.weightBlack,
    padding: pt(32),
  },
})
