import type { TemplateNode } from '@/types/template'

/** What every part of a page is drawn from. */
export interface BlockProps {
  /** The page's style. */
  moduleName?: string
  /** The page's tree. */
  element?: TemplateNode[]
}
