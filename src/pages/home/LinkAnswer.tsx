import { useNavigation } from '@react-navigation/native'
import CircleAlert from 'lucide-react-native/icons/circle-alert'
import Coins from 'lucide-react-native/icons/coins'
import Info from 'lucide-react-native/icons/info'
import { type ReactNode, useRef } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import Animated, { FadeIn } from 'react-native-reanimated'
import { IconButton } from '@/components/buttons/IconButton'
import { Vector } from '@/components/pictures/Vector'
import { pt, WINDOW } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useSpoken } from '@/platform/screenReader/spoken'
import { setCurrentSelectRetailer } from '@/store/retailers'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { getCommissionView, getEarnings, showPercentage } from '@/utils/commission'
import { dollars } from '@/utils/money'

/** What it covers at the lower edge. */
const TAB_BAR = pt(166)
const MOST_REGIONS = 5
const NOT_SUPPORTED = 'This site or retailers is not supported currently.'

/** Why the address can't be used yet. */
export function LinkTip({ isEmpty }: { isEmpty: boolean }) {
  const tip = isEmpty ? 'Please enter a valid URL.' : "This site is not eliglible. Make sure it's a vaild product URL."
  return (
    <AnswerBox gist={tip}>
      <Notice text={tip} />
    </AnswerBox>
  )
}

interface LinkAnswerProps {
  /** It has come up below the edge of the screen. */
  onHidden: () => void
  onOpenTerms: () => void
}

/** What has become of the address, once the service has answered. */
export function LinkAnswer({ onHidden, onOpenTerms }: LinkAnswerProps) {
  const { covertSuccess, covertFailed, covertProductInfo } = useAppSelector(state => state.linkCovert)
  const paysNothing = Number(covertProductInfo.commission?.commissionMax) === 0
  const place = useRef<View>(null)
  const look = () =>
    place.current?.measureInWindow((_x, y, _width, height) => {
      if (height > 0 && y + height > WINDOW.height - TAB_BAR) onHidden()
    })

  return (
    <View ref={place} onLayout={look}>
      {covertSuccess && !paysNothing && <LinkResult product={covertProductInfo} onOpenTerms={onOpenTerms} />}
      {(covertFailed || (covertSuccess && paysNothing)) && (
        <LinkNotice product={covertFailed ? undefined : covertProductInfo} />
      )}
    </View>
  )
}

/** What a finished link earns, where, and when it is paid. */
function LinkResult({ product, onOpenTerms }: { product: Partial<Product>; onOpenTerms: () => void }) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const { commission, sku } = product
  const price = sku?.price.price
  const earnings = getEarnings(commission, price)
  const estimate =
    commission?.commissionType === 'Percentage'
      ? `Est.commission: up to ${getCommissionView(commission, price, true)}`
      : `Est.earning: ${earnings}`

  const openTerms = () => {
    onOpenTerms()
    dispatch(setCurrentSelectRetailer({ item: product, index: 0 }))
    navigation.navigate('PaymentDetail', { from: 'link' })
  }

  return (
    <AnswerBox gist={estimate}>
      <View style={styles.line}>
        {earnings !== '$0' && <Vector icon={Coins} size={pt(36)} color="#0B7A3B" />}
        <Text style={styles.strong}>{estimate}</Text>
        {showPercentage(commission, price) && (
          <IconButton
            type="image"
            source={Info}
            color={COLORS.gray14}
            onPress={openTerms}
            accessibilityLabel="Commission details"
            style={styles.info}
          />
        )}
      </View>
      <Fact
        name="Supported regions:"
        value={commission?.countries && `${commission.countries.slice(0, MOST_REGIONS).join(',')},etc.`}
      />
      {Boolean(commission?.lockDescription) && <Fact name="Pending period:" value={commission?.lockDescription} />}
    </AnswerBox>
  )
}

/** For shops that pay nothing, and for addresses that can't be turned into a link. */
function LinkNotice({ product }: { product?: Partial<Product> }) {
  const { brandName, price } = product?.sku ?? {}
  return (
    <AnswerBox gist={NOT_SUPPORTED}>
      <Notice text={NOT_SUPPORTED} />
      <Text style={styles.text}>Thanks for letting us know your interest!</Text>
      {product && (
        <View style={[styles.line, styles.facts]}>
          {Boolean(brandName) && (
            <Text numberOfLines={1} style={[styles.text, styles.brand]}>
              Brand:<Text style={styles.strong}>{brandName}</Text>
            </Text>
          )}
          <Text style={[styles.text, styles.price]}>
            Price:<Text style={styles.strong}>{`${price?.symbol || '$'}${dollars(price?.price)}`}</Text>
          </Text>
        </View>
      )}
    </AnswerBox>
  )
}

/** Its gist is said aloud. */
function AnswerBox({ gist, children }: { gist: string; children: ReactNode }) {
  useSpoken(gist)
  return (
    <Animated.View role="status" entering={FadeIn} style={styles.answer}>
      {children}
    </Animated.View>
  )
}

function Notice({ text }: { text: string }) {
  return (
    <View style={styles.line}>
      <Vector icon={CircleAlert} size={pt(32)} color="#B3261E" />
      <Text style={[styles.text, styles.notice]}>{text}</Text>
    </View>
  )
}

function Fact({ name, value = '' }: { name: string; value?: string }) {
  return (
    <Text style={styles.text}>
      {name} <Text style={styles.value}>{value}</Text>
    </Text>
  )
}

const styles = StyleSheet.create({
  answer: { marginTop: pt(20), gap: pt(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: pt(10) },
  facts: { gap: pt(24) },
  info: { width: pt(32), height: pt(32) },
  text: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(34), color: COLORS.black2 },
  notice: { flex: 1 },
  brand: { flexShrink: 1 },
  price: { flexShrink: 0 },
  strong: { ...FONTS.SFProText600, fontSize: pt(26), lineHeight: pt(36), color: COLORS.black2 },
  value: { ...FONTS.SFProText300, color: COLORS.gray14 },
})
