import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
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
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={[styles.footer, bottom > 0 && styles.aboveLine]}>
      <DefaultButton hitSlop={10} disabled={isPosting} onPress={askToLeave}>
        <Text style={styles.cancel}>Cancel</Text>
      </DefaultButton>
      <SaveButton color="black" isSaving={isSaving} disabled={disabled} onPress={onSave} />
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {
    height: pt(90),
    paddingBottom: pt(10),
    paddingHorizontal: pt(48),
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    backgroundColor: '#fff',
  },
  // the line that phones without buttons draw at the lower edge
  aboveLine: { height: pt(136), paddingBottom: pt(46) },
  cancel: { ...FONTS.SFProText400, fontSize: pt(30), color: '#000' },
})
