import type { TemplateNode } from '@/types/template'

/** An account as its node holds it. */
export interface SocialFields {
  icon: string
  url: string
  /** Only "Custom" icons are drawn in it. */
  iconColor: string
  iconColorStyle: 'Custom' | 'Default'
}

/** One account while it is added or changed. */
export interface SocialForm {
  /** Of its node; a new account has none yet. */
  vid?: string | null
  account: SocialFields
  showsStyle: boolean
  /** What takes the form's place for now. */
  editing?: 'url' | 'color'
  /** It was handed in without a name or an address. */
  isRefused?: boolean
}

export const formOf = ({ _vid, props }: TemplateNode, showsStyle: boolean): SocialForm => ({
  vid: _vid,
  account: props as SocialFields,
  showsStyle,
})

export const newAccount = (icon: string): SocialForm => ({
  account: { icon, url: '', iconColor: '#222222', iconColorStyle: 'Custom' },
  showsStyle: false,
})
