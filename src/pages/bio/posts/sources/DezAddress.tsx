import Link from 'lucide-react-native/icons/link'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { checkDEZAccount } from '@/actions/bio/dez'
import { CInput } from '@/components/fields/CInput'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { requestFailure } from '@/core/client/requestFailure'
import { showErrorNotificationFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showRefusal } from '@/core/messages/showRefusal'
import { useAppDispatch } from '@/store/rootStore'

interface DezAddressProps {
  url: string
  onChange: (url: string) => void
  /** The service knows the page, and whose it is. */
  onFound: (url: string, username: string) => void
  onLeave: () => void
}

export function DezAddress({ url, onChange, onFound, onLeave }: DezAddressProps) {
  const dispatch = useAppDispatch()
  const [isRefused, setRefused] = useState(false)
  const [isChecking, setChecking] = useState(false)
  /** The address whose answer still counts. */
  const asked = useRef<string>(undefined)
  useEffect(
    () => () => {
      asked.current = undefined
    },
    [],
  )

  const edit = (text: string) => {
    asked.current = undefined
    setChecking(false)
    setRefused(false)
    onChange(text)
  }

  async function submit(text: string) {
    if (!text.trim()) {
      onChange('')
      return onLeave()
    }
    asked.current = text
    setChecking(true)
    try {
      const { isValid, username } = await checkDEZAccount(text)
      if (asked.current !== text) return
      if (isValid) return onFound(text, username)
      setRefused(true)
      showErrorNotificationFeedback()
    } catch (error) {
      const failure = requestFailure(error)
      if (asked.current === text) dispatch(showRefusal(failure, 'OFFINTERENT'))
    } finally {
      if (asked.current === text) setChecking(false)
    }
  }

  return (
    <View style={styles.box}>
      <LayerTitle text="DEZ URL" style={styles.title} />
      <CInput
        value={url}
        autoFocus
        placeholder="Enter your DEZ account URL"
        hasImgLeft
        leftImgIcon={{ type: 'image', source: Link, style: styles.icon }}
        keyboardType="email-address"
        autoCapitalize="none"
        errTips={isRefused ? 'Please enter a valid DEZ account URL.' : undefined}
        onChangeText={edit}
        onSubmit={submit}
        isBusy={isChecking}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: pt(32), paddingBottom: pt(32) },
  title: {
    ...FONTS.SFProText700,
    fontSize: pt(32),
    lineHeight: pt(40),
    color: COLORS.weightBlack,
    marginBottom: pt(24),
  },
  icon: { width: pt(36), height: pt(36) },
})
