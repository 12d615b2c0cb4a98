import Check from 'lucide-react-native/icons/check'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { setIGPostItemChecked, tickedMedia } from '@/store/post'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { SocialMedia } from '@/types/feed'
import { resizeImageUrl } from '@/utils/resizeImageUrl'

interface TileProps {
  medium: SocialMedia & { checked?: boolean }
}

export const InstagramTile = memo(function InstagramTile({ medium }: TileProps) {
  const isVideo = medium.mediaType === 'VIDEO'
  return (
    <Tile medium={medium} most={20} style={styles.instagram}>
      <Image
        source={{ uri: resizeImageUrl(isVideo ? medium.thumbnailUrl : medium.mediaUrl, 248) }}
        resizeMode={isVideo ? 'cover' : 'contain'}
        style={styles.picture}
      />
    </Tile>
  )
})

export const TikTokTile = memo(function TikTokTile({ medium }: TileProps) {
  return (
    <Tile medium={medium} most={10} style={styles.tiktok}>
      <Image source={{ uri: resizeImageUrl(medium.mediaUrl, 657) }} resizeMode="cover" style={styles.picture} />
    </Tile>
  )
})

interface FrameProps extends TileProps {
  /** Of the platform's media that can be ticked together. */
  most: number
  style: object
  children: React.ReactNode
}

/** Once the limit is reached, only the ticked ones can be pressed. */
function Tile({ medium, most, style, children }: FrameProps) {
  const dispatch = useAppDispatch()
  const isFull = useAppSelector(state => tickedMedia(state.post).length >= most)
  const isChecked = !!medium.checked
  const isBarred = !isChecked && (isFull || medium.status !== 'PostTypesDisplay')

  return (
    <DefaultButton
      accessibilityRole="checkbox"
      accessibilityLabel={medium.caption || 'Post without a text'}
      aria-checked={isChecked}
      disabled={isBarred}
      activeOpacity={1}
      style={[styles.tile, style]}
      onPress={() => dispatch(setIGPostItemChecked({ id: medium.id, value: !isChecked }))}
    >
      {children}
      {(isChecked || isBarred) && <View style={styles.veil} />}
      {!isBarred && (
        <View style={[styles.circle, isChecked && styles.ticked]}>
          {isChecked && <Vector icon={Check} size={pt(26)} color={COLORS.white} />}
        </View>
      )}
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  tile: { marginBottom: pt(3), backgroundColor: COLORS.gray9, overflow: 'hidden' },
  instagram: { width: pt(248), height: pt(248) },
  tiktok: { width: pt(370), height: pt(657) },
  picture: { width: '100%', height: '100%' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  circle: {
    position: 'absolute',
    top: pt(12),
    right: pt(12),
    width: pt(40),
    height: pt(40),
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: pt(20),
    borderWidth: pt(3),
    borderColor: COLORS.white,
    backgroundColor: 'rgba(0, 0, 0, 0.15)',
  },
  ticked: { backgroundColor: COLORS.weightBlack },
})
