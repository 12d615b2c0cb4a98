import Palette from 'lucide-react-native/icons/palette'
import { StyleSheet, Text, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { Disclosure } from '@/pages/bio/editing/Disclosure'
import { FieldButton } from '@/pages/bio/editing/FieldButton'
import { IconRow } from '@/pages/bio/editing/IconRow'
import { SocialIcon } from './SocialIcon'
import type { SocialFields, SocialForm } from './socialForm'
import { SOCIAL_PLATFORMS } from './socialPlatforms'

const STYLES = ['Default', 'Custom'] as const

interface SocialFormViewProps {
  form: SocialForm
  show: (changes: Partial<SocialForm>) => void
  onStyle: (style: SocialFields['iconColorStyle']) => void
}

export function SocialFormView({ form, show, onStyle }: SocialFormViewProps) {
  const { icon, url, iconColorStyle } = form.account
  return (
    <View style={styles.form}>
      <View style={styles.row}>
        <View style={styles.icon}>
          <SocialIcon account={form.account} />
        </View>
        <View style={styles.field}>
          <FieldButton
            value={url}
            placeholder={SOCIAL_PLATFORMS[icon] ?? 'Enter username/URL.'}
            errTips={form.isRefused ? 'Please enter a username/URL.' : ''}
            onPress={() => show({ editing: 'url' })}
          />
        </View>
      </View>
      <Disclosure title="EDIT STYLE" isOpen={form.showsStyle} onToggle={showsStyle => show({ showsStyle })} />
      {form.showsStyle && (
        <IconRow source={Palette}>
          <View style={styles.color}>
            <Text style={styles.text}>Icon color</Text>
            {STYLES.map(style => (
              <TextButton
                key={style}
                title={style}
                size="small"
                color={style === iconColorStyle ? 'black' : 'light'}
                onPress={() => onStyle(style)}
              />
            ))}
          </View>
        </IconRow>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: pt(32), gap: pt(16) },
  row: { flexDirection: 'row', gap: pt(12) },
  icon: { height: pt(74), justifyContent: 'center' },
  field: { flex: 1 },
  color: { height: pt(74), flexDirection: 'row', alignItems: 'center', gap: pt(20) },
  text: { ...FONTS.SFProText400, flex: 1, fontSize: pt(28), color: COLORS.weightBlack },
})
