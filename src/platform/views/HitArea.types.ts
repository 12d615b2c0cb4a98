export interface HitAreaProps {
  /** How far the touch area reaches beyond the control, on every side or side by side. */
  reach: number | { top?: number; right?: number; bottom?: number; left?: number }
}
