import type { SocialMedia } from '@/types/feed'
import { drawn } from '../pictures/drawings'
import { postSize, VIDEO_STILL } from '../pictures/posts'
import { clip } from '../videos/clips'
import type { SocialPlatform } from '../world'

const kinds: SocialMedia['mediaType'][] = ['IMAGE', 'CAROUSEL_ALBUM', 'VIDEO', 'IMAGE', 'AUDIO']
const captions = ['Sunday best', 'Three ways to wear it', 'Found it!', 'Back in stock', 'Which one would you take?', '']

const COUNT = 23

/** What a connected account has posted there; one of it can't be imported. */
export const mediaOf = (platform: SocialPlatform): SocialMedia[] =>
  Array.from({ length: COUNT }, (_, index) => {
    const mediaType = platform === 'Tiktok' ? 'VIDEO' : (kinds[index % kinds.length] as SocialMedia['mediaType'])
    const number = index + 18
    const size = mediaType === 'VIDEO' ? VIDEO_STILL : postSize(number)
    const picture = drawn('post', { number, height: size.height })
    return {
      id: `${platform.toLowerCase()}-${index + 1}`,
      mediaType,
      // TikTok's list names only the cover.
      mediaUrl: mediaType === 'VIDEO' && platform === 'Instagram' ? clip(number) : picture,
      thumbnailUrl: picture,
      caption: captions[index % captions.length] ?? '',
      permalink: `https://${platform.toLowerCase()}.example/p/${index + 1}`,
      status: index === 4 ? 'PostUnpublished' : 'PostTypesDisplay',
      type: mediaType === 'VIDEO' ? 'Video' : 'Image',
      ...size,
    }
  })
