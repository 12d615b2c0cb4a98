import { Platform, StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { screenH, screenW } from '@/core/look/screen'
import { FONTS } from '@/core/look/styles'
import { SaveButton } from './SaveButton'
import { useAskToLeave } from './useAskToLeave'

interface UploadFooterProps {
  isSaving?: boolean
  isPosting?: boolean
  disabled?: boolean
  onSave?: () => void
}

export function UploadFooter({ isSaving = false, isPosting, disabled, onSave = () => {} }: UploadFooterProps) {
  const askToLeave = useAskToLeave()
  return (
    <View style={styles.footer}>
      <DefaultButton hitSlop={10} disabled={isPosting} onPress={askToLeave}>
        <Text style={styles.cancel}>Cancel</Text>
      </DefaultButton>
      <SaveButton color="black" isSaving={isSaving} disabled={disabled} onPress={onSave} />
    </View>
  )
}

/** Tall iPhones have a bar of their own at the bottom. */
const hasHomeBar = Platform.OS === 'ios' && screenH >= screenW * 1.8

const styles = StyleSheet.create({
  footer: {
    height: pt(hasHomeBar ? 136 : 90),
    paddingBottom: pt(hasHomeBar ? 46 : 10),
    paddingHorizontal: pt(48),
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    backgroundColor: '#fff',
  },
  cancel: { ...FONTS.SFProText400, fontSize: pt(30), color: '#000' },
})
