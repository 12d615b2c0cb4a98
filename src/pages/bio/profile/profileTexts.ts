import type { TemplateStyle } from '@/types/template'
import type { getInfoData } from '@/utils/template/blockAccessors'

export interface ProfileText {
  node: keyof ReturnType<typeof getInfoData>
  title: string
  placeholder: string
  /** Most characters. */
  limit: number
  lines: number
}

const NAME: ProfileText = { node: 'title', title: 'NAME', placeholder: 'Enter your name', limit: 25, lines: 1 }
const SHORT = { title: 'BIO DESCRIPTION 1', placeholder: 'Describe yourself', lines: 1 }
const LONG = { title: 'BIO DESCRIPTION 2', placeholder: 'Tell us about yourself', limit: 300, lines: 3 }

const TEXTS: Record<TemplateStyle, ProfileText[]> = {
  module3: [NAME, { ...LONG, node: 'desc', title: 'BIO DESCRIPTION' }],
  module6: [NAME, { ...SHORT, node: 'topTitle', limit: 25 }, { ...LONG, node: 'desc' }],
  module7: [NAME, { ...SHORT, node: 'desc', limit: 30 }, { ...LONG, node: 'descLong' }],
}

/** The texts that a style has room for; a page may have one that this version doesn't know. */
export const profileTexts = (style: TemplateStyle) => TEXTS[style] ?? [NAME]
