import PartyPopper from 'lucide-react-native/icons/party-popper'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { toBeAnInviter } from '@/actions/fission/joining'
import { ImageTextButton } from '@/components/buttons/ImageTextButton'
import { pt } from '@/core/look/pt'
import { trackClick } from '@/core/tracking/track'
import { fissionEvent } from '@/pages/fission/fissionEvent'
import { useAppDispatch } from '@/store/rootStore'
import { TaskCard } from './TaskCard'
import { TaskTitle } from './TaskTitle'

const CARD = { title: 'JOIN THE REFERRAL PROGRAM', status: 0 }

/** Lets an invited creator invite others. */
export const ToBeAnInviter = memo(() => {
  const dispatch = useAppDispatch()
  const join = () => {
    trackClick(dispatch, fissionEvent('inviteepage', 'tobeaninviter_click_tobeaninviter', {}))
    void dispatch(toBeAnInviter())
  }
  return (
    <TaskCard data={CARD}>
      <TaskTitle data="Earn more by joining the referral program and inviting more creators like you!" />
      <ImageTextButton
        title="Click here to join the referral program."
        color="black"
        source={PartyPopper}
        iconPosition="right"
        onPress={join}
        style={styles.button}
        textStyle={styles.text}
      />
    </TaskCard>
  )
})

const styles = StyleSheet.create({
  button: { width: pt(622), marginTop: pt(28) },
  text: { fontSize: pt(28), letterSpacing: pt(-0.47) },
})
