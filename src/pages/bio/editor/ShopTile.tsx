import Eye from 'lucide-react-native/icons/eye'
import MousePointerClick from 'lucide-react-native/icons/mouse-pointer-click'
import Pin from 'lucide-react-native/icons/pin'
import ShoppingBag from 'lucide-react-native/icons/shopping-bag'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native'
import { Image } from '@/components/pictures/Image'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { isUnpublished } from '@/pages/bio/isUnpublished'
import { spokenAlone } from '@/platform/screenReader/spoken'
import type { FeedEntry } from '@/types/feed'
import type { VectorIcon } from '@/types/vectorIcon'
import { getproductOrClickFormat } from '@/utils/money'
import { resizeImageUrl } from '@/utils/resizeImageUrl'
import { ProductFace } from './ProductFace'

interface TileFaceProps {
  entry: FeedEntry
  /** Visitors don't see how often it was seen and pressed. */
  withCounts?: boolean
}

/** A post or a product in the shop of a page. */
export function ShopTile({ children, ...face }: TileFaceProps & { children?: ReactNode }) {
  return (
    <View style={tileBox}>
      <TileFace {...face} />
      {children}
    </View>
  )
}

/** What a tile shows, for a box that looks like one. Hundreds are drawn while a long shop scrolls: it holds few views. */
export function TileFace({ entry, withCounts = false }: TileFaceProps) {
  const isHidden = isUnpublished(entry)
  const isPinned = entry.isTop && !isHidden
  const products = entry.type === 'Post' ? entry.data.products.length : 0

  return (
    <>
      {entry.type === 'Post' ? (
        <Image
          source={{ uri: resizeImageUrl(entry.data.cover.url, 380) }}
          resizeMode="cover"
          style={styles.picture}
          accessibilityLabel={entry.data.title || 'Post'}
        />
      ) : (
        <ProductFace product={entry.data} isCut={!withCounts} />
      )}
      {isHidden && <Text style={[styles.badge, styles.hidden]}>Unpublished</Text>}
      {isPinned && (
        <View {...spokenAlone} role="img" aria-label="Pinned" style={styles.badge}>
          <Vector icon={Pin} size={pt(24)} color={COLORS.white} />
        </View>
      )}
      {withCounts && entry.type === 'Post' && !isHidden && (
        <View style={[styles.counts, isPinned && styles.underBadge]}>
          <Chip icon={MousePointerClick} text={getproductOrClickFormat(entry.data.clicks)} says="clicks" />
          <Chip icon={Eye} text={getproductOrClickFormat(entry.data.exposure)} says="views" />
        </View>
      )}
      {products > 0 && (
        <Chip icon={ShoppingBag} text={String(products).padStart(2, '0')} says="products" style={styles.products} />
      )}
    </>
  )
}

interface ChipProps {
  icon: VectorIcon
  text: string | number
  says: string
  style?: StyleProp<ViewStyle>
}

function Chip({ icon, text, says, style }: ChipProps) {
  return (
    <View {...spokenAlone} role="img" aria-label={`${text} ${says}`} style={[styles.chip, style]}>
      <Vector icon={icon} size={pt(24)} color={COLORS.white} />
      <Text style={styles.chipText}>{text}</Text>
    </View>
  )
}

export const tileBox: ViewStyle = { flex: 1, marginBottom: pt(8), backgroundColor: COLORS.gray8 }

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  badge: {
    position: 'absolute',
    top: pt(8),
    left: pt(-4.5),
    height: pt(40),
    minWidth: pt(80),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopRightRadius: pt(20),
    borderBottomRightRadius: pt(20),
    backgroundColor: COLORS.weightBlack,
  },
  hidden: {
    ...FONTS.SFProText500,
    paddingLeft: pt(14),
    paddingRight: pt(18),
    fontSize: pt(20),
    lineHeight: pt(40),
    color: COLORS.white,
    backgroundColor: COLORS.gray14,
  },
  counts: { position: 'absolute', top: pt(8), left: pt(8), gap: pt(6), alignItems: 'flex-start' },
  underBadge: { top: pt(58) },
  products: { position: 'absolute', left: pt(8), bottom: pt(12) },
  chip: {
    height: pt(36),
    paddingHorizontal: pt(10),
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(6),
    borderRadius: pt(18),
    backgroundColor: 'rgba(34, 34, 34, 0.7)',
  },
  chipText: { ...FONTS.SFProText500, fontSize: pt(20), lineHeight: pt(28), color: COLORS.white },
})
