import Unlink from 'lucide-react-native/icons/unlink'
import { StyleSheet, Text, View } from 'react-native'
import { unBindAccount } from '@/actions/account/unBindAccount'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { PlatformIcon } from '@/components/pictures/PlatformIcon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showModal } from '@/core/messages/showModal'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'

interface ConnectionTileProps {
  /** As the service and the question to the creator call the platform. */
  type: 'Instagram' | 'Tiktok'
  /** Its part of the events' names. */
  event: 'ins' | 'tik'
  /** Empty while no account is connected, missing while nobody knows. */
  userName?: string
  onConnect: () => void
}

/** Connects an account on another platform, or tells which one it is and disconnects it. */
export function ConnectionTile({ type, event, userName, onConnect }: ConnectionTileProps) {
  const dispatch = useAppDispatch()
  const platform = type === 'Tiktok' ? 'TikTok' : type

  const connect = () => {
    trackClick(dispatch, { eventName: `psn_${event}_click`, spmCurr: `vavorudi.psn.${event}` })
    onConnect()
  }

  const disconnect = () => {
    trackClick(dispatch, {
      eventName: `psn_dis_${event}_click`,
      spmCurr: `vavorudi.psn.dis_${event}`,
      eventData: { account: userName },
    })
    showModal({
      title: `Are you sure you want to disconnect your ${type}\naccount?`,
      desc: `This ${type} account will be disconnected from BIO and audience-related data will be removed.`,
      okText: 'Sure',
      onOk: () => void dispatch(unBindAccount(type)),
    })
  }

  return (
    <View style={[styles.tile, !!userName && styles.connected]}>
      <PlatformIcon name={platform} size={pt(40)} color={userName ? undefined : COLORS.weightBlack} />
      <Text style={styles.title}>{platform.toUpperCase()}</Text>
      {userName === undefined && <View style={styles.unknown} />}
      {userName === '' && (
        <DefaultButton
          accessibilityLabel={`Connect ${platform}`}
          hitSlop={{ left: 15, right: 15, top: 10, bottom: 10 }}
          onPress={connect}
        >
          <Text style={styles.connect}>Connect</Text>
        </DefaultButton>
      )}
      {!!userName && (
        <View style={styles.account}>
          <Text numberOfLines={1} style={styles.name}>
            {userName}
          </Text>
          <IconButton
            type="image"
            source={Unlink}
            color={COLORS.gray14}
            accessibilityLabel={`Disconnect ${platform}`}
            style={styles.disconnect}
            onPress={disconnect}
          />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  tile: {
    width: pt(335),
    height: pt(328),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.weightBlack,
    backgroundColor: COLORS.white,
  },
  connected: { borderColor: COLORS.gray6 },
  title: {
    ...FONTS.SFProText600,
    marginTop: pt(16),
    marginBottom: pt(88),
    fontSize: pt(28),
    lineHeight: pt(36),
    color: COLORS.weightBlack,
  },
  unknown: { height: pt(34) },
  account: { flexDirection: 'row', alignItems: 'center', gap: pt(12) },
  name: { ...FONTS.SFProText400, maxWidth: pt(240), fontSize: pt(26), lineHeight: pt(34), color: COLORS.gray14 },
  disconnect: { width: pt(32), height: pt(32) },
  connect: {
    ...FONTS.SFProText500,
    fontSize: pt(28),
    lineHeight: pt(34),
    color: COLORS.weightBlack,
    textDecorationLine: 'underline',
  },
})
