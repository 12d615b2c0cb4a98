import Lock from 'lucide-react-native/icons/lock-keyhole'
import { StyleSheet, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { Switch } from '@/components/fields/Switch'
import { pt } from '@/core/look/pt'
import { FieldButton } from '@/pages/bio/editing/FieldButton'
import { IconRow } from '@/pages/bio/editing/IconRow'
import type { LinkFormProps } from './linkForm'

/** Opens the link only to those who know its code. */
export function LockFeature({ form, show, changeLink }: LinkFormProps) {
  const { enablePassword = false, lockPassword } = form.link
  return (
    <IconRow source={Lock}>
      <FieldButton
        value={lockPassword}
        placeholder={
          enablePassword ? 'Enter your password with a 6-digit code' : 'Turn on the button before you set the password.'
        }
        placeholderStyle={styles.hint}
        numberOfLines={2}
        disabled={!enablePassword}
        style={styles.field}
        onPress={() => {
          setNewGuidData('LOCK')
          show({ writing: 'lockPassword' })
        }}
      />
      <View style={styles.switch}>
        <Switch
          accessibilityLabel="Lock the link"
          value={enablePassword}
          onValueChange={isOn => changeLink({ enablePassword: isOn })}
        />
      </View>
    </IconRow>
  )
}

const styles = StyleSheet.create({
  field: { paddingRight: pt(120), paddingVertical: pt(4) },
  hint: { fontSize: pt(22), lineHeight: pt(30) },
  switch: { position: 'absolute', right: pt(16), height: '100%', justifyContent: 'center' },
})
