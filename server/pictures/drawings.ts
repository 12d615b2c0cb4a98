import { settings } from '../../settings'
import { HERE } from '../http/addresses'
import type { StoredFile, World } from '../world'
import { type Inset, type PagePicture, pagePicture, type ShareCardPicture, shareCard } from './cards'
import { defaultPictures } from './defaults'
import { gift } from './gift'
import { banner, lesson, lessonPage, logo } from './lettering'
import { portrait } from './people'
import { postPicture } from './posts'
import { productPicture } from './products'

/**
 * The folder of all pictures, drawn or uploaded. The app knows the media store by "https://s3" in an address: only
 * there does it ask for a picture in the size shown.
 */
export const MEDIA = '/media/https://s3'

/** Everything that is drawn on request. An address says all that there is to see, so nothing has to be stored. */
const drawings = {
  banner,
  gift,
  lesson,
  lessonPage,
  logo,
  portrait,
  post: postPicture,
  product: productPicture,
  card: (card: ShareCardPicture, world: World) => shareCard(card, inset(world)),
  page: (page: PagePicture, world: World) => pagePicture(page, inset(world)),
}
type Drawings = typeof drawings

/** The address of a drawing. */
export function drawn<Kind extends keyof Drawings>(kind: Kind, fields: Parameters<Drawings[Kind]>[0]) {
  return `${HERE}${MEDIA}/drawn/${kind}?of=${encodeURIComponent(JSON.stringify(fields))}`
}

/** The picture at one of our own addresses. */
export function fileAt(address: string, world: World): StoredFile | undefined {
  const { pathname, searchParams } = new URL(address, HERE)
  const drawDefault = defaultPictures[pathname.replace(settings.STATIC_HOST, '')]
  if (drawDefault) return { type: 'image/svg+xml', content: drawDefault() }

  const [folder, name = ''] = pathname.replace(`${MEDIA}/`, '').split('/')
  if (folder !== 'drawn') return world.files.get(folder ?? '')

  const draw = drawings[name as keyof Drawings] as ((fields: object, world: World) => string) | undefined
  const fields = JSON.parse(searchParams.get('of') ?? '{}')
  return draw && { type: 'image/svg+xml', content: draw(fields, world) }
}

/** A picture inside a picture can't be loaded from an address: it has to be carried along. */
const inset =
  (world: World): Inset =>
  (address, x, y, width, height, fit = 'xMidYMin slice') => {
    const file = address && fileAt(address, world)
    if (!file) return `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="#e9e6e1"/>`
    // a drawing goes by its own word about this, not by that of the frame
    const content = typeof file.content === 'string' ? file.content.replace('xMidYMin slice', fit) : file.content
    const data = Buffer.from(content).toString('base64')
    return `<image href="data:${file.type};base64,${data}" x="${x}" y="${y}" width="${width}" height="${height}"
    preserveAspectRatio="${fit}"/>`
  }
