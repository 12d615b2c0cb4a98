import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { requestFailure } from '@/core/client/requestFailure'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'
import { tellFailure } from '@/core/messages/tellFailure'
import { type CropperHandle, HOCImageCropper } from '@/pages/bio/posts/crop/HOCImageCropper'
import { prefetchPictures } from '@/platform/views/prefetchPictures'
import { useAppDispatch } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { SaveButton } from './SaveButton'
import { useAskToLeave } from './useAskToLeave'
import { useUploads } from './useUploads'

/** Cuts a picture for the page's head and hands its new address back. */
export function PostUpdateStyle2({ navigation, route }: ScreenProps<'PostUpdateStyle2'>) {
  const { uri, type, onResult, onCancel } = route.params ?? {}
  const dispatch = useAppDispatch()
  const cropper = useRef<CropperHandle>(null)
  const [isSaving, setSaving] = useState(false)
  const upload = useUploads()
  const moveOn = useMoveOn()
  const askToLeave = useAskToLeave()
  const isDone = useRef(false)

  const leave = useEffectEvent(() => {
    if (!isDone.current) onCancel?.()
  })
  // in whatever way, the phone's back included
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation])

  async function save() {
    setSaving(true)
    try {
      const path = await cropper.current?.onCrop()
      if (!path) return
      const { address } = await upload({ path, type: 'image/png' })
      prefetchPictures([address])
      moveOn(screen => {
        isDone.current = true
        onResult?.('', address)
        screen.goBack()
      })
    } catch (error) {
      dispatch(tellFailure(requestFailure(error)))
    } finally {
      setSaving(false)
    }
  }

  return (
    <View style={styles.screen}>
      <HOCImageCropper ref={cropper} uri={uri} type={type} isFull isLocked={isSaving} />
      <View style={styles.buttons}>
        <DefaultButton hitSlop={{ top: 10, bottom: 10, left: 15, right: 15 }} onPress={askToLeave}>
          <Text style={styles.cancel}>Cancel</Text>
        </DefaultButton>
        <SaveButton color="light" isSaving={isSaving} onPress={save} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000', overflow: 'hidden' },
  buttons: {
    position: 'absolute',
    bottom: pt(100),
    left: pt(48),
    right: pt(48),
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
  },
  cancel: { ...FONTS.SFProText600, fontSize: pt(32), color: '#fff' },
})
