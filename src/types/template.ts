import type { Id } from './common'

export type TemplateStyle = 'module3' | 'module6' | 'module7'
export type TemplateStatus = 'Draft' | 'Published'

/** One bio page as the server keeps it. */
export interface BioTemplate {
  id: Id
  userId: Id
  bioId: Id
  parentId: TemplateStyle
  cover: string
  /** Newer services may know other words; whatever isn't "Published" shows as a draft. */
  status?: TemplateStatus
  block: TemplateNode[]
  data: TemplateData
  metadata: { updatedTime: string }
  /** On items of the list; `h5` may be empty. */
  covers: { h5: string }
  /** On the device only: `block` with the socials, links and texts of `data` in it. */
  templateOptions?: TemplateNode[]
}

/** One node of a page's tree; `props` depends on `moduleName`, holders keep their `children` there. */
export interface TemplateNode {
  /** Key of the node on the device; equals `vid` after every load. */
  _vid?: string | null
  vid?: string
  moduleName: string
  focus?: boolean
  visible?: boolean
  // biome-ignore lint/suspicious/noExplicitAny: web style values, also ones that this version doesn't know
  style?: Record<string, any>
  // biome-ignore lint/suspicious/noExplicitAny: fields depend on the kind of node and must survive unread
  props: Record<string, any>
  module?: null
}

/** One built-in template. */
export interface TemplateDescriptor {
  moduleName: string
  /** Empty for what only the web editor offers. */
  defaultLayoutOptions: TemplateNode[] | Record<string, never>
  order?: number
}

/** The flat record that travels beside the tree. */
export interface TemplateData {
  name?: string
  introduction?: string
  shopTitle?: string
  /** Second text of module7. */
  label?: string
  /** Top line of module6. */
  marquee?: string
  socials: SocialAccount[]
  links: TemplateLink[]
}

export interface SocialAccount {
  value: string
  /** The platform; "Social" for a free address. */
  icon: string
  iconColor: string
  iconColorStyle: 'Custom' | 'Default'
  uniqueId?: string
  '@type'?: string
}

/** Milliseconds since 1970 as decimal text, shifted by the link's zone; the number 0 when unset. */
export type TemplateTime = string | 0

/** A zone that creators can choose; the list is shared, and the one with the value "5" is its fifth. */
export interface TimeZoneEntry {
  value: string
  /** IANA name. */
  tz: string
  label: string
}

export interface TemplateLink {
  title: string
  url: string
  fileName: string
  fileUrl: string
  type: 'Url' | 'File'
  /** "UnknownIcon" for none. */
  icon: string
  iconType: 'NoIcon' | 'SocialIcon'
  iconColor: string
  iconColorStyle: 'Custom' | 'Default'
  enablePassword: boolean
  /** Six digits. */
  lockPassword: string
  enableLeapUrl: boolean
  leapUrl: string
  leapStartTime: TemplateTime
  leapEndTime: TemplateTime
  scheduleStartTime: TemplateTime
  scheduleEndTime: TemplateTime
  /** `value` of a time-zone entry. */
  timeZones: string
  uniqueId?: string
  '@type'?: string
}

export interface TemplateSaveRequest {
  parentTemplateId: TemplateStyle
  moduleName: string
  cover: string
  block: TemplateNode[]
  data: TemplateData
  status: TemplateStatus
  id: Id | null
  isForUpdate: false
}
