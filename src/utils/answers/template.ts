import type {
  BioTemplate,
  TemplateData,
  TemplateLink,
  TemplateNode,
  TemplateStatus,
  TemplateStyle,
  TemplateTime,
} from '@/types/template'
import { flag, listOf, maybe, number, type Reader, record, recordOf, text, word } from '@/utils/read'
import { getTemplateData } from '@/utils/template/templateData'

// A page goes back to the service whole: what this version doesn't know stays as it came.

/** Only those who draw a node know the fields of its style and props: `null` counts as missing in all of them. */
const fields = (value: unknown): object =>
  Object.fromEntries(
    Object.entries(record(value))
      .filter(([, field]) => field !== null)
      .map(([name, field]) => [name, typeof field === 'object' && !Array.isArray(field) ? fields(field) : field]),
  )

/** Blocks are found by their places among their neighbours, so that none may fall out. */
const nodes: Reader<TemplateNode[]> = value => (Array.isArray(value) ? value.map(node) : [])

const node = recordOf<TemplateNode>({
  _vid: maybe(text),
  vid: maybe(text),
  moduleName: text,
  focus: maybe(flag),
  visible: maybe(flag),
  style: maybe(fields),
  props: value => recordOf({ children: maybe(nodes), title: maybe(text), src: maybe(text) })(fields(value)),
  module: value => value as null | undefined,
})

const time: Reader<TemplateTime> = value => (number(value) ? text(value) : 0)

const link = recordOf<TemplateLink>({
  title: text,
  url: text,
  fileName: text,
  fileUrl: text,
  type: word,
  icon: text,
  iconType: word,
  iconColor: text,
  iconColorStyle: word,
  enablePassword: flag,
  lockPassword: text,
  enableLeapUrl: flag,
  leapUrl: text,
  leapStartTime: time,
  leapEndTime: time,
  scheduleStartTime: time,
  scheduleEndTime: time,
  timeZones: text,
  uniqueId: maybe(text),
  '@type': maybe(text),
})

const social = recordOf({
  value: text,
  icon: text,
  iconColor: text,
  iconColorStyle: word<'Custom' | 'Default'>,
  uniqueId: maybe(text),
  '@type': maybe(text),
})

const data = recordOf<TemplateData>({
  name: maybe(text),
  introduction: maybe(text),
  shopTitle: maybe(text),
  label: maybe(text),
  marquee: maybe(text),
  socials: listOf(social),
  links: listOf(link),
})

const page = recordOf({
  id: text,
  userId: text,
  bioId: text,
  parentId: word<TemplateStyle>,
  cover: text,
  status: maybe(word<TemplateStatus>),
  block: nodes,
  data: maybe(data),
  metadata: recordOf({ updatedTime: text }),
  covers: recordOf({ h5: text }),
})

/** One of the creator's pages. Without a flat record the texts and accounts in its tree hold. */
export const template: Reader<BioTemplate> = value => {
  const read = page(value)
  if (read.data) return { ...read, data: read.data }
  return { ...read, data: { socials: [], links: [], ...getTemplateData(structuredClone(read.block), read.parentId) } }
}
