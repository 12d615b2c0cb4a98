/*
 * Creates bio pages for seeded accounts by running the app's own template steps on a built-in
 * layout. The page builder fills a layout tree with texts, socials and links, sets pictures on its
 * nodes and saves it; the functions for the two accounts only describe what goes in. Small helpers
 * complete a social account or link with default fields.
 */
import type { SocialAccount, TemplateData, TemplateLink, TemplateStatus, TemplateStyle } from '@/types/template'
import { getInfoData } from '@/utils/template/blockAccessors'
import { defaultLayout } from '@/utils/template/defaultLayouts'
import { hostDefaultPictures } from '@/utils/template/defaultPictures'
import { makeVid } from '@/utils/template/nodeIds'
import { saveRequest } from '@/utils/template/savedTemplate'
import { combineTemplateAndData } from '@/utils/template/templateData'
import { settings } from '../../settings'
import { HERE } from '../http/addresses'
import { drawn } from '../pictures/drawings'
import { saveTemplate } from '../services/templates'
import { type Account, now } from '../world'

/**
 * Socials and links are left out because a page gives them separately, and they fall back to empty
 * lists.
 */
type Texts = Omit<TemplateData, 'socials' | 'links'>

interface Page {
  style: TemplateStyle
  status?: TemplateStatus
  texts: Texts
  socials?: SocialAccount[]
  links?: TemplateLink[]
  avatar?: string
  cover?: string
}

/** Makes a page the way the app does: from the built-in layout, changed, and sent to be saved. */
export function addPage(
  account: Account,
  { style, status = 'Draft', texts, socials = [], links = [], avatar, cover }: Page,
) {
  // The steps build on one another: the tree gets its ids, then its picture addresses, then its
  // data, and is saved last.
  const tree = makeVid(defaultLayout(style))
  hostDefaultPictures(tree, HERE + settings.STATIC_HOST)
  combineTemplateAndData(tree, { ...texts, socials, links }, style)

  // Setting src below has to reach the tree that is saved, so this relies on getting the tree's
  // own nodes. A style without an avatar or header image simply goes without that picture.
  const nodes = getInfoData(style, tree)
  if (avatar && nodes.avatar) nodes.avatar.props.src = avatar
  if (cover && nodes.headerImage) nodes.headerImage.props.src = cover
  saveTemplate(account, saveRequest({ id: null, parentId: style, cover: '', status, templateOptions: tree }, status))
}

const social = (icon: string, value: string): SocialAccount => ({
  icon,
  value,
  iconColor: '#222222',
  iconColorStyle: 'Custom',
})

/**
 * The given fields are spread last, so they win over the defaults.
 */
const link = (title: string, url: string, more: Partial<TemplateLink> = {}): TemplateLink => ({
  title,
  url,
  fileName: '',
  fileUrl: '',
  type: 'Url',
  icon: 'UnknownIcon',
  iconType: 'NoIcon',
  iconColor: '',
  iconColorStyle: 'Default',
  enablePassword: false,
  lockPassword: '',
  enableLeapUrl: false,
  leapUrl: '',
  leapStartTime: 0,
  leapEndTime: 0,
  scheduleStartTime: 0,
  scheduleEndTime: 0,
  timeZones: '1',
  ...more,
})

/**
 * Milliseconds as text, while now() counts seconds: at 1,700,000,000, two days back gives
 * '1699827200000'.
 */
const inDays = (days: number) => `${(now() + days * 24 * 3600) * 1000}`

/**
 * The first page keeps the default status Draft, the second is published. The schedule of its sale
 * link began two days ago and lasts twelve more, so the link is within its time when seeded.
 */
export function addAnnasPages(ana: Account) {
  addPage(ana, {
    style: 'module3',
    texts: { name: 'Anna', introduction: 'Quiet colours, good shoes.', shopTitle: 'Autumn edit' },
  })
  addPage(ana, {
    style: 'module7',
    status: 'Published',
    texts: {
      name: "Anna's shop",
      label: 'Everyday looks from Portland',
      introduction: 'I try on everything I show you here. Ask me about sizes!',
      shopTitle: 'What I wear',
    },
    socials: [
      social('Instagram', 'ana.ig'),
      social('TikTok', 'ana.tt'),
      social('Social', 'https://ana.example/journal'),
    ],
    links: [
      link('My newsletter', 'https://ana.example/letter', { icon: 'Email', iconType: 'SocialIcon' }),
      link('For close friends', 'https://ana.example/friends', { enablePassword: true, lockPassword: '123456' }),
      link('Summer sale', 'https://ana.example/sale', { scheduleStartTime: inDays(-2), scheduleEndTime: inDays(12) }),
    ],
    avatar: drawn('portrait', { number: 4 }),
    cover: drawn('post', { number: 6 }),
  })
}

/** As many pages as an account may have. */
export function addOliviasPages(olivia: Account) {
  const styles: TemplateStyle[] = ['module3', 'module6', 'module7']
  // Counts down, so number 1 is saved last. The styles take turns: 12 gets 'module3', 11 'module7'
  // and 10 'module6'.
  for (let number = 12; number > 0; number--) {
    const style = styles[number % styles.length] as TemplateStyle
    addPage(olivia, { style, texts: { name: `Olivia ${number}`, introduction: 'Still choosing a look.' } })
  }
}
