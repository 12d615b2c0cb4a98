import type { OutlineProps } from './Outline.types'

// Long lists hold hundreds of icons: this draws each with two plain elements.

export function Outline({ path, size, color, fill = 'none', strokeWidth }: OutlineProps) {
  return (
    <svg width={size} height={size} viewBox="0 0 24 24" aria-hidden="true">
      <path
        d={path}
        fill={fill}
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </svg>
  )
}
