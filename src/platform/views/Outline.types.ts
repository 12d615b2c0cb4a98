export interface OutlineProps {
  /** On a grid of 24. */
  path: string
  size: number
  color?: string
  fill?: string
  strokeWidth: number
}
