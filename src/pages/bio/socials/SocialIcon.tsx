import { PlatformIcon } from '@/components/pictures/PlatformIcon'
import { pt } from '@/core/look/pt'

interface SocialIconProps {
  account: { icon?: string; iconColor?: string; iconColorStyle?: string }
}

/** An account's icon as the page shows it. */
export const SocialIcon = ({ account: { icon = '', iconColor, iconColorStyle } }: SocialIconProps) => (
  <PlatformIcon name={icon} size={pt(42)} color={iconColorStyle === 'Custom' ? iconColor || '#222222' : undefined} />
)
