import Ban from 'lucide-react-native/icons/ban'
import { StyleSheet, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Icon } from '@/components/pictures/Icon'
import { PlatformIcon } from '@/components/pictures/PlatformIcon'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import type { LinkFormProps } from './linkForm'

/** The first is none. */
const ICONS = [
  '',
  'Instagram',
  'TikTok',
  'Youtube',
  'Twitter',
  'Facebook',
  'Snapchat',
  'Tumblr',
  'Pinterest',
  'Email',
  'LinkedIn',
  'Ball',
]

/** Puts an icon on the link's button. */
export function ThumbnailFeature({ form, changeLink }: LinkFormProps) {
  return (
    <View role="radiogroup" style={styles.icons}>
      {ICONS.map(icon => {
        const isChosen = icon === (form.link.icon || '')
        return (
          <DefaultButton
            key={icon}
            accessibilityRole="radio"
            accessibilityLabel={icon === 'Ball' ? 'Website' : icon || 'No icon'}
            aria-checked={isChosen}
            onPress={() => {
              changeLink({ icon })
              setNewGuidData('THUMBNAIL')
            }}
            style={[styles.tile, isChosen && styles.chosen]}
          >
            {icon ? (
              <PlatformIcon name={icon} size={pt(42)} />
            ) : (
              <Icon type="image" source={Ban} color={COLORS.gray14} style={styles.none} />
            )}
          </DefaultButton>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', gap: pt(24) },
  tile: {
    width: pt(94),
    height: pt(94),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pt(12),
    backgroundColor: COLORS.gary2,
  },
  chosen: { borderWidth: 1, borderColor: COLORS.weightBlack },
  none: { width: pt(42), height: pt(42) },
})
