/*
 * Turns media from Instagram or TikTok into new posts. Each builder spreads the fields of `common`
 * and adds its own origin, type and cover.
 */
import type { NewPost, PostMedia, SocialMedia } from '@/types/feed'

export const MEDIUM = 'type.googleapis.com/quorvelin.kelpa.v1.post.MediasResource.'

/**
 * An album becomes an image post. A media type missing here has no kind: `buildIGItem` then passes
 * the raw type on and leaves the cover's address empty.
 */
const KINDS: Record<string, { type: NewPost['type']; medium: string } | undefined> = {
  IMAGE: { type: 'PostTypesImage', medium: `${MEDIUM}Image` },
  CAROUSEL_ALBUM: { type: 'PostTypesImage', medium: `${MEDIUM}Image` },
  VIDEO: { type: 'PostTypesVideo', medium: `${MEDIUM}Video` },
  AUDIO: { type: 'PostTypesMusic', medium: `${MEDIUM}Audio` },
}

/**
 * The caption serves as both title and description.
 */
const common = ({ caption, permalink, id, status }: SocialMedia) => ({
  title: caption,
  desc: caption,
  sourceLink: permalink,
  sourcesId: id,
  status,
  service: 'ServiceFromBio' as const,
})

/** A post made from a medium on Instagram. */
export function buildIGItem(source: SocialMedia): NewPost {
  const { mediaType, mediaUrl, thumbnailUrl, width, height } = source
  const kind = KINDS[mediaType]
  // The sizes stay 0 here; the source's width and height go to the cover.
  const medium: PostMedia = { url: mediaUrl, width: 0, height: 0, duration: 0, '@type': kind?.medium ?? '' }
  return {
    ...common(source),
    from: 'PostFromInstagram',
    type: kind?.type ?? (mediaType as NewPost['type']),
    cover: {
      url: mediaType === 'VIDEO' ? thumbnailUrl : kind ? mediaUrl : '',
      type: 'Image',
      width,
      height,
    },
    media: { medias: [medium] },
  }
}

/** A post made from a medium on TikTok. */
export const buildTTItem = (source: SocialMedia): NewPost => ({
  ...common(source),
  from: 'PostFromTikTok',
  type: 'PostTypesVideo',
  cover: { url: source.mediaUrl, type: source.type, width: source.width, height: source.height },
  media: {},
})
