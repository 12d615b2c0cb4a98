import type { BioTemplate } from '@/types/template'
import type { ColorTargetName } from './colorTargets'
import type { TryOn } from './TryOn'

/** What the sheet hands to each of its tabs. */
export interface StylePartProps {
  page: BioTemplate
  row: number
  onRow: (row: number) => void
  /** Asks for a colour of the creator's own. */
  onColor: (target: ColorTargetName) => void
  tryOn: TryOn
}
