import Link from 'lucide-react-native/icons/link-2'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/pictures/Icon'
import { PlatformIcon } from '@/components/pictures/PlatformIcon'
import { pt } from '@/core/look/pt'
import { Disclosure } from '@/pages/bio/editing/Disclosure'
import { FieldButton } from '@/pages/bio/editing/FieldButton'
import { FeatureTabs } from './FeatureTabs'
import type { LinkFormProps } from './linkForm'

export function LinkFormView(pieces: LinkFormProps) {
  const { form, show } = pieces
  const { title, url, icon } = form.link
  return (
    <View style={styles.form}>
      <View style={styles.row}>
        <View style={styles.icon}>
          {icon ? <PlatformIcon name={icon} size={pt(42)} /> : <Icon type="image" source={Link} style={styles.plain} />}
        </View>
        <View style={styles.fields}>
          <FieldButton
            value={title}
            placeholder="Enter link name"
            errTips={form.isRefused && !title ? 'Please enter a Link name.' : ''}
            onPress={() => show({ writing: 'title' })}
          />
          <FieldButton
            value={url}
            placeholder="Enter Link URL"
            errTips={form.isRefused && !url ? 'Please enter a Link URL.' : ''}
            onPress={() => show({ writing: 'url' })}
          />
        </View>
      </View>
      <Disclosure
        title="ADDITIONAL FEATURES"
        isOpen={form.showsFeatures}
        onToggle={showsFeatures => show({ showsFeatures })}
      />
      {form.showsFeatures && <FeatureTabs {...pieces} />}
    </View>
  )
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: pt(32) },
  row: { flexDirection: 'row', gap: pt(12), marginBottom: pt(24) },
  icon: { height: pt(74), justifyContent: 'center' },
  plain: { width: pt(42), height: pt(42) },
  fields: { flex: 1, gap: pt(24) },
})
