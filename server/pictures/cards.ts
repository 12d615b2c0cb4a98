import type { TemplateStyle } from '@/types/template'
import { isDefaultAvatar } from '@/utils/template/defaultPictures'
import { DEFAULT_GROUND } from './defaults'
import { box, type Lettering, line, oval, svg, text } from './svg'

/** Draws the picture at an address of ours into another one. */
export type Inset = (
  address: string,
  x: number,
  y: number,
  width: number,
  height: number,
  /** As SVG calls it; a picture fills its place from the top otherwise. */
  fit?: 'xMidYMin slice' | 'xMidYMid slice' | 'xMidYMid meet' | 'xMidYMax meet',
) => string

const round = (drawing: string, x: number, y: number, size: number, id: string) =>
  `<clipPath id="${id}">${oval(x + size / 2, y + size / 2, size, size, '#000')}</clipPath><g clip-path="url(#${id})">${drawing}</g>`

/** As much of a text as fits on a line. */
const start = (words: string, most: number) => (words.length > most ? `${words.slice(0, most - 1)}…` : words)

export interface ShareCardPicture {
  title: string
  subtitle: string
  owner: string
  avatar: string
  /** The first one is large, three more stand below it. */
  pictures: string[]
  /** Shows the large picture whole, as products need it. */
  isProduct?: boolean
  /** With a "KELPA" line at its foot: the card that is saved or handed on. */
  isFinal: boolean
}

export const SHARE_CARD = { width: 654, height: 900 }

/** What a creator hands on to show a page, a post, a product or a collection. */
export function shareCard(card: ShareCardPicture, inset: Inset) {
  const [first = '', ...others] = card.pictures
  const row = others.slice(0, 3)
  const largeHeight = row.length ? 900 : 1120
  const size = (1308 - 96 - 32) / 3

  return svg(
    1308,
    1800,
    box(0, 0, 1308, 1800, '#fff') +
      round(inset(card.avatar, 48, 48, 132, 132), 48, 48, 132, 'avatar') +
      text(start(card.owner, 38), 210, 130, { size: 50, weight: 600, anchor: 'start' }) +
      box(48, 228, 1212, largeHeight, '#f7f7f7') +
      inset(first, 48, 228, 1212, largeHeight, card.isProduct ? 'xMidYMid meet' : undefined) +
      row
        .map((address, index) => inset(address, 48 + index * (size + 16), 1144, size, 300, 'xMidYMid slice'))
        .join('') +
      text(start(card.title, 40), 48, 1540, { size: 58, font: 'serif', weight: 600, anchor: 'start' }) +
      text(start(card.subtitle, 60), 48, 1616, { size: 38, colour: '#777', anchor: 'start' }) +
      line('M48 1676 H1260', '#ddd', 2) +
      text(card.isFinal ? 'Shop it with KELPA' : 'KELPA', 48, 1742, { size: 34, spacing: 4, anchor: 'start' }),
  )
}

export interface PagePicture {
  style: TemplateStyle
  name: string
  introduction: string
  avatar: string
  cover: string
  background: { colour: string; opacity: number }
  links: string[]
  pictures: string[]
}

/** The silhouette of a new page stands whole at the foot of its frame, as in the app. */
const portraitIn = (inset: Inset, avatar: string, x: number, y: number, width: number, height: number) =>
  isDefaultAvatar(avatar)
    ? box(x, y, width, height, DEFAULT_GROUND) + inset(avatar, x, y, width, height, 'xMidYMax meet')
    : inset(avatar, x, y, width, height)

const HINT = '#666'

/** Until she has chosen one, the editor shows what belongs there. */
const nameText = (name: string, most: number, x: number, y: number, look: Partial<Lettering>) =>
  text(start(name || 'Name', most), x, y, {
    size: 46,
    weight: 600,
    ...look,
    ...(!name && { colour: HINT, weight: 400 }),
  })

const emptyPlace = (x: number, y: number, size: number) =>
  box(x, y, size, size, 'none', 'stroke="#222" stroke-width="2" stroke-dasharray="8 6"') +
  line(`M${x + size / 2 - 20} ${y + size / 2} h40 m-20 -20 v40`, '#222', 3)

/** The head of a page in its own style, and where its links begin. */
const heads: Record<TemplateStyle, (page: PagePicture, inset: Inset) => { head: string; end: number }> = {
  module3: ({ name, avatar }, inset) => ({
    head:
      `<clipPath id="arch"><path d="M452 320 V134 a105 105 0 0 1 210 0 V320 Z"/></clipPath>` +
      `<g clip-path="url(#arch)">${portraitIn(inset, avatar, 452, 29, 210, 291)}</g>` +
      nameText(name, 18, 24, 180, { anchor: 'start' }),
    end: 372,
  }),
  module6: ({ name, avatar }, inset) => ({
    head:
      line('M0 56 H686', '#222', 2) +
      portraitIn(inset, avatar, 322, 84, 340, 236) +
      nameText(name, 14, 24, 140, { anchor: 'start' }),
    end: 372,
  }),
  module7: ({ name, avatar, cover }, inset) => ({
    head:
      (cover ? inset(cover, 0, 0, 686, 160, 'xMidYMid slice') : '') +
      oval(343, 156, 164, 164, '#fff') +
      round(portraitIn(inset, avatar, 267, 80, 152, 152), 267, 80, 152, 'avatar') +
      nameText(name, 26, 343, 296, { font: 'serif' }),
    end: 346,
  }),
}

/** A creator's page as it looks at first sight. */
export function pagePicture(page: PagePicture, inset: Inset) {
  const { head, end } = heads[page.style](page, inset)
  const isCentred = page.style === 'module7'
  const links = page.links.slice(0, 2).map((title, index) => {
    const y = end + 30 + index * 74
    return box(24, y, 638, 58, '#fff', 'stroke="#222"') + text(title, 343, y + 38, { size: 22 })
  })
  const shop = end + 50 + links.length * 74

  return svg(
    686,
    828,
    box(0, 0, 686, 828, '#fff') +
      box(0, 0, 686, 828, page.background.colour, `opacity="${page.background.opacity}"`) +
      head +
      text(start(page.introduction || 'Tell us about yourself.', 56), isCentred ? 343 : 24, end, {
        size: 22,
        colour: page.introduction ? '#444' : HINT,
        anchor: isCentred ? 'middle' : 'start',
      }) +
      links.join('') +
      [24, 350]
        .map((x, index) => {
          const picture = page.pictures[index]
          return picture ? inset(picture, x, shop, 312, 420) : emptyPlace(x, shop, 312)
        })
        .join(''),
  )
}
