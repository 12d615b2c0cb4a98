import { useNavigation } from '@react-navigation/native'
import Eye from 'lucide-react-native/icons/eye'
import MousePointerClick from 'lucide-react-native/icons/mouse-pointer-click'
import Package from 'lucide-react-native/icons/package'
import ShoppingCart from 'lucide-react-native/icons/shopping-cart'
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { loadDetails } from '@/actions/data/details'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { TextButton } from '@/components/buttons/TextButton'
import { Image } from '@/components/pictures/Image'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { setPostId } from '@/store/dataDetail'
import { useAppDispatch } from '@/store/rootStore'
import type { LinkMetrics, MetricsFigures, PostMetrics, ProductMetrics, RowFigures } from '@/types/metrics'
import { dayText } from '@/utils/dateText'
import { formatNum, toThousands } from './figures'

// What the lists of the insights are made of.

/** The sums of a whole list. */
export function TotalCard({ total, hasFigures }: { total: MetricsFigures; hasFigures: boolean }) {
  const { impressions, clicks, orders, commissions } = total
  return (
    <View style={[styles.card, styles.total]}>
      <Text style={styles.totalTitle}>Total</Text>
      <Fact name="Commission:" value={toThousands(commissions)} isStrong />
      {hasFigures && (
        <View style={styles.ruled}>
          <Figures impression={impressions} click={clicks} order={orders} />
        </View>
      )}
    </View>
  )
}

export function PostCard({ post }: { post: PostMetrics }) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const openProducts = () => {
    dispatch(setPostId(post.id))
    void dispatch(loadDetails('moreProductList'))
    navigation.navigate('MoreProduct')
  }
  return (
    <PictureCard address={post.image.originalUrl}>
      <Text style={styles.date}>{dayText(post.publishDate)}</Text>
      <Fact name="Commission:" value={toThousands(post.commission)} isStrong />
      <Figures {...post} />
      <TextButton title="More" color="light" style={styles.more} onPress={openProducts} />
    </PictureCard>
  )
}

export const ProductCard = ({ product }: { product: ProductMetrics }) => (
  <PictureCard address={product.image}>
    <Fact name="Brand:" value={product.brand} />
    <Fact name="Retailers:" value={product.retailer} />
    <Fact name="Commission:" value={toThousands(product.commission)} isStrong />
    <Address uri={product.productUrl} />
    <Figures {...product} />
  </PictureCard>
)

export const LinkCard = ({ link }: { link: LinkMetrics }) => (
  <View style={[styles.card, styles.link]}>
    <Fact name="Commission:" value={toThousands(link.commission)} isStrong />
    <Address uri={link.shortLink} />
    <Figures {...link} />
  </View>
)

const PictureCard = ({ address, children }: { address: string; children: ReactNode }) => (
  <View style={[styles.card, styles.withPicture]}>
    <View style={styles.picture}>
      {address ? (
        <Image source={{ uri: address }} resizeMode="cover" style={styles.fill} />
      ) : (
        <Vector icon={Package} size={pt(64)} color={COLORS.gray11} />
      )}
    </View>
    <View style={styles.facts}>{children}</View>
  </View>
)

const Fact = ({ name, value, isStrong }: { name: string; value: string; isStrong?: boolean }) => (
  <Text numberOfLines={1} style={styles.fact}>
    {name} <Text style={isStrong && styles.strong}>{value}</Text>
  </Text>
)

function Address({ uri }: { uri: string }) {
  const navigation = useNavigation()
  return (
    <View style={styles.address}>
      <Text style={[styles.fact, styles.addressName]}>URL: </Text>
      <DefaultButton
        accessibilityRole="link"
        hitSlop={{ top: 6, bottom: 6 }}
        style={styles.addressLink}
        onPress={() => navigation.navigate('DataH5', { uri })}
      >
        <Text numberOfLines={1} style={[styles.fact, styles.underlined]}>
          {uri}
        </Text>
      </DefaultButton>
    </View>
  )
}

const Figures = ({ impression, click, order }: Omit<RowFigures, 'commission'>) => (
  <View style={styles.figures}>
    {[
      { name: 'Impressions', icon: Eye, count: impression },
      { name: 'Clicks', icon: MousePointerClick, count: click },
      { name: 'Orders', icon: ShoppingCart, count: order },
    ].map(({ name, icon, count }) => (
      <View key={name} accessible accessibilityLabel={`${name}: ${formatNum(count)}`} style={styles.figure}>
        <Vector icon={icon} size={pt(32)} color={COLORS.gray14} />
        <Text style={styles.count}>{formatNum(count)}</Text>
      </View>
    ))}
  </View>
)

const text = { ...FONTS.SFProText400, fontSize: pt(26), lineHeight: pt(36), color: COLORS.black2 }

const styles = StyleSheet.create({
  card: {
    width: pt(686),
    alignSelf: 'center',
    gap: pt(10),
    marginBottom: pt(20),
    padding: pt(16),
    borderWidth: 1,
    borderColor: COLORS.gray5,
    borderRadius: pt(12),
    backgroundColor: COLORS.white,
  },
  total: { padding: pt(24), backgroundColor: COLORS.gray13, borderWidth: 0 },
  totalTitle: { ...FONTS.SFProText700, fontSize: pt(32), lineHeight: pt(42), color: COLORS.weightBlack },
  ruled: { paddingTop: pt(14), borderTopWidth: 1, borderColor: COLORS.gray6 },
  link: { height: pt(195), justifyContent: 'space-between' },
  withPicture: { flexDirection: 'row', gap: pt(20) },
  picture: {
    width: pt(150),
    height: pt(200),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: pt(8),
    backgroundColor: COLORS.gary2,
  },
  fill: { width: '100%', height: '100%' },
  facts: { flex: 1, justifyContent: 'space-between' },
  fact: text,
  strong: FONTS.SFProText700,
  date: { ...text, alignSelf: 'flex-end', fontSize: pt(22), lineHeight: pt(28), color: COLORS.gray14 },
  more: { width: pt(480), height: pt(56), borderWidth: 1 },
  address: { flexDirection: 'row' },
  addressName: { flexShrink: 0 },
  addressLink: { flexShrink: 1 },
  underlined: { textDecorationLine: 'underline' },
  figures: { flexDirection: 'row', gap: pt(36) },
  figure: { flexDirection: 'row', alignItems: 'center', gap: pt(8) },
  count: { ...text, color: COLORS.gray14 },
})
