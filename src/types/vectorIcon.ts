import type { IconDefinition } from '@fortawesome/free-brands-svg-icons'
import type { ComponentType } from 'react'

/** One of lucide's icons, one that we drew in the same style, or a platform's mark from Font Awesome's brands. */
export type VectorIcon = ComponentType<{ size?: number; color?: string; strokeWidth?: number }> | IconDefinition
