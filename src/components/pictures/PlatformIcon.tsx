import { faFacebookF } from '@fortawesome/free-brands-svg-icons/faFacebookF'
import { faInstagram } from '@fortawesome/free-brands-svg-icons/faInstagram'
import { faLinkedinIn } from '@fortawesome/free-brands-svg-icons/faLinkedinIn'
import { faPinterestP } from '@fortawesome/free-brands-svg-icons/faPinterestP'
import { faSnapchat } from '@fortawesome/free-brands-svg-icons/faSnapchat'
import { faTiktok } from '@fortawesome/free-brands-svg-icons/faTiktok'
import { faTumblr } from '@fortawesome/free-brands-svg-icons/faTumblr'
import { faTwitter } from '@fortawesome/free-brands-svg-icons/faTwitter'
import { faYoutube } from '@fortawesome/free-brands-svg-icons/faYoutube'
import { LinearGradient } from 'expo-linear-gradient'
import Globe from 'lucide-react-native/icons/globe'
import Link from 'lucide-react-native/icons/link-2'
import Mail from 'lucide-react-native/icons/mail'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/look/styles'
import type { VectorIcon } from '@/types/vectorIcon'
import { Vector } from './Vector'

interface Mark {
  icon: VectorIcon
  /** The platform's own colours. */
  colors: [string, string, ...string[]]
}

const plain = (icon: VectorIcon, color: string): Mark => ({ icon, colors: [color, color] })

/** By the names under which pages store them; "Ball" stands for any website. */
const MARKS: Record<string, Mark> = {
  Instagram: { icon: faInstagram, colors: ['#FEC053', '#F2203E', '#B729A8', '#5342D6'] },
  TikTok: plain(faTiktok, '#010101'),
  Youtube: plain(faYoutube, '#FF0000'),
  Twitter: plain(faTwitter, '#1DA1F2'),
  Facebook: plain(faFacebookF, '#1877F2'),
  Snapchat: plain(faSnapchat, '#F7D900'),
  Pinterest: plain(faPinterestP, '#E60023'),
  Email: plain(Mail, '#5F6B7A'),
  LinkedIn: plain(faLinkedinIn, '#0A66C2'),
  Tumblr: plain(faTumblr, '#36465D'),
  Others: plain(Link, '#444444'),
  Ball: plain(Globe, '#444444'),
}

interface PlatformIconProps {
  name: string
  size: number
  /** Draws the bare mark in this colour; without it the platform's logo is drawn. */
  color?: string
}

export function PlatformIcon({ name, size, color }: PlatformIconProps) {
  const mark = Object.hasOwn(MARKS, name) ? MARKS[name] : undefined
  if (!mark) return <View style={{ width: size, height: size }} />
  if (color) return <Vector icon={mark.icon} size={size} color={color} />
  return (
    <LinearGradient
      colors={mark.colors}
      start={{ x: 0, y: 1 }}
      end={{ x: 1, y: 0 }}
      style={[styles.logo, { width: size, height: size, borderRadius: size / 2 }]}
    >
      <Vector icon={mark.icon} size={size * 0.56} color={COLORS.white} />
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  logo: { alignItems: 'center', justifyContent: 'center' },
})
