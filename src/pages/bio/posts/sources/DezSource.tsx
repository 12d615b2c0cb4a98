import { StyleSheet, Text, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { unBindDEZ } from '@/actions/bio/dez'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showModal } from '@/core/messages/showModal'
import { trackAlert, trackClick } from '@/core/tracking/track'
import { progressRole } from '@/platform/screenReader/loadingRole'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { SourceButton } from './SourceButton'

const CLEAR = {
  title: 'Are you sure you want to clear your current DEZ account URL?',
  desc: 'KELPA will stop syncing your new DEZ posts.',
}

/** Binds the creator's DEZ page, shows how its first import gets on, or the page that is bound. */
export function DezSource({ onEnter }: { onEnter: () => void }) {
  const dispatch = useAppDispatch()
  const firstImport = useAppSelector(state => state.DEZ.firstImport)
  const { dezUserName, dezUrl } = useAppSelector(state => state.userInfo.userInfoData.data) ?? {}

  if (firstImport === 'celebrated')
    return (
      <>
        <Text style={styles.strong}>🥳 Congratulations!</Text>
        <Text style={styles.text}>Your latest DEZ posts have been synced </Text>
        <Text style={styles.text}>and your future DEZ posts will be synced regularly.</Text>
      </>
    )
  if (firstImport !== 'none') return <SyncProgress />

  if (!dezUserName || !dezUrl) {
    const enter = () => {
      setNewGuidData('DEZ')
      trackClick(dispatch, { eventName: 'post_way_click', spmCurr: 'vavorudi.bioedit.post_way_det.dez_fun' })
      onEnter()
    }
    return <SourceButton title="Enter your DEZ account URL" onPress={enter} />
  }

  function clear() {
    const eventData = { type: 'post' }
    trackClick(dispatch, { eventName: 'clear_dez_btn', spmCurr: 'vavorudi.bioedit.clear_dez', eventData })
    trackAlert(dispatch, { eventName: 'edit_layer', spmCurr: 'vavorudi.bioedit.alert' }, CLEAR)
    const answer = (confirm: string) =>
      trackClick(dispatch, {
        eventName: 'edit_layer_btn',
        spmCurr: 'vavorudi.bioedit.alert_btn',
        eventData: { confirm },
      })
    showModal({
      ...CLEAR,
      onCancel: () => answer('Cancel'),
      okText: 'Sure',
      onOk: () => {
        answer('Sure')
        void dispatch(unBindDEZ())
      },
    })
  }
  return (
    <>
      <Text style={styles.text}>Now DEZ posts will be automatically synced from now on.</Text>
      <Text numberOfLines={1} style={styles.address}>
        {dezUrl}
      </Text>
      <SourceButton title="Clear" onPress={clear} />
    </>
  )
}

function SyncProgress() {
  const progress = useAppSelector(state => state.DEZ.progress)
  return (
    <>
      <View {...progressRole('Syncing progress', progress)} style={styles.progress}>
        <Text style={styles.text}>Syncing progress</Text>
        <Text style={[styles.strong, styles.percent]}>{progress}%</Text>
        <View style={styles.bar}>
          <View style={[styles.filled, { width: `${progress}%` }]} />
        </View>
      </View>
      <Text style={styles.text}>😊 Please wait patiently till the synchronization been completed.</Text>
    </>
  )
}

const styles = StyleSheet.create({
  text: { ...FONTS.SFProText400, fontSize: pt(26), lineHeight: pt(38), color: COLORS.weightBlack, textAlign: 'center' },
  strong: { ...FONTS.SFProText700, fontSize: pt(32), lineHeight: pt(44), color: COLORS.weightBlack },
  progress: { alignItems: 'center' },
  percent: { marginVertical: pt(12) },
  bar: { width: pt(686), height: 8, marginBottom: pt(24), backgroundColor: COLORS.gray5 },
  filled: { height: 8, backgroundColor: COLORS.weightBlack },
  address: {
    ...FONTS.SFProText400,
    alignSelf: 'stretch',
    marginVertical: pt(24),
    padding: pt(24),
    borderRadius: pt(8),
    fontSize: pt(28),
    color: COLORS.weightBlack,
    backgroundColor: COLORS.gray8,
  },
})
