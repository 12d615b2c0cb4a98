import type { TemplateLink } from '@/types/template'
import { createComponent } from '@/utils/template/nodeIds'

/** A link's fields as its node and its form hold them; no icon is an empty text or `null`. */
export type LinkFields = Partial<Omit<TemplateLink, 'icon'>> & { icon?: string | null }

const EMPTY: LinkFields = {
  '@type': 'type.googleapis.com/quorvelin.kelpa.v1.bio.TemplateData.Link',
  title: '',
  url: '',
  fileUrl: '',
  fileName: '',
  icon: '',
  iconColor: '',
  leapUrl: '',
  timeZones: '',
  scheduleStartTime: 0,
  scheduleEndTime: 0,
  leapStartTime: 0,
  leapEndTime: 0,
  lockPassword: '',
  enableLeapUrl: false,
  enablePassword: false,
}

/** The node of a new link. */
export const createLinkData = (link: LinkFields) =>
  createComponent({ moduleName: 'LinkItem', props: { ...EMPTY, ...link } })
