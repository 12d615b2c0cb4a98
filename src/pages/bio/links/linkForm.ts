import type { TemplateNode } from '@/types/template'
import type { LinkFields } from './createLinkData'

/** Texts that are written in a field of their own. */
export type LinkText = 'title' | 'url' | 'leapUrl' | 'lockPassword'
export type Feature = 'Thumbnail' | 'Schedule' | 'Redirection' | 'Lock'

/** One link while it is made or changed. */
export interface LinkForm {
  /** Of its node; a new link has none yet. */
  vid?: string | null
  /** As it would be stored. */
  link: LinkFields
  feature: Feature
  showsFeatures: boolean
  writing?: LinkText
  /** The feature whose time zone is being chosen. */
  choosingZone?: 'Schedule' | 'Redirection'
  /** It was handed in without a name or an address. */
  isRefused?: boolean
}

export interface LinkFormProps {
  form: LinkForm
  /** Changes what the form shows. */
  show: (changes: Partial<LinkForm>) => void
  changeLink: (changes: LinkFields) => void
}

export const formOf = ({ _vid, props }: TemplateNode): LinkForm => ({
  vid: _vid,
  link: props,
  feature: 'Thumbnail',
  showsFeatures: true,
})

export const EMPTY_FORM: LinkForm = { link: {}, feature: 'Thumbnail', showsFeatures: false }
