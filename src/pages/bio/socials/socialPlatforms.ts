import { MOST_ACCOUNTS } from '@/utils/template/mostItems'

const NAME_OR_URL = 'Enter username or URL'

/** The platforms that a page can lead to, in the order they are offered, each with what is to be written. */
export const SOCIAL_PLATFORMS: Record<string, string> = {
  Instagram: NAME_OR_URL,
  TikTok: NAME_OR_URL,
  Youtube: 'https://www.youtube.com/user/username',
  Twitter: NAME_OR_URL,
  Facebook: 'https://www.facebook.com/username',
  Snapchat: NAME_OR_URL,
  Pinterest: NAME_OR_URL,
  Email: 'username@example.com',
  LinkedIn: 'https://www.linkedin.com/in/username',
  Tumblr: 'https://username.tumblr.com',
  Others: 'Enter other social platform url.',
}

/** A page shows each platform once; other addresses fill up what room is left. */
export const canAdd = (platform: string, taken: string[]) =>
  taken.length < MOST_ACCOUNTS && (platform === 'Others' || !taken.includes(platform))
