import Ban from 'lucide-react-native/icons/ban'
import { setNewGuidData } from '@/actions/app/guide'
import { PlatformIcon } from '@/components/pictures/PlatformIcon'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { IconTile, IconTiles } from '@/pages/bio/editing/IconTile'
import type { LinkFormProps } from './linkForm'

/** The first is none. */
const ICONS = [
  ...['', 'Instagram', 'TikTok', 'Youtube', 'Twitter', 'Facebook'],
  ...['Snapchat', 'Tumblr', 'Pinterest', 'Email', 'LinkedIn', 'Ball'],
]

/** Puts an icon on the link's button. */
export const ThumbnailFeature = ({ form, changeLink }: LinkFormProps) => (
  <IconTiles role="radiogroup">
    {ICONS.map(icon => (
      <IconTile
        key={icon}
        accessibilityRole="radio"
        accessibilityLabel={icon === 'Ball' ? 'Website' : icon || 'No icon'}
        aria-checked={icon === (form.link.icon || '')}
        onPress={() => {
          changeLink({ icon })
          setNewGuidData('THUMBNAIL')
        }}
      >
        {icon ? <PlatformIcon name={icon} size={pt(42)} /> : <Vector icon={Ban} size={pt(42)} color={COLORS.gray14} />}
      </IconTile>
    ))}
  </IconTiles>
)
