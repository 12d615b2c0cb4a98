import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { openLink } from '@/core/openLink'
import { setCurrentSelectRetailer } from '@/store/retailers'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { ClampedText } from './ClampedText'
import { MoreButton } from './MoreButton'
import { RateTable } from './RateTable'

const NOTES = [
  'The actual commission paid out may differ depending on the specific products purchased. Each brand might have different rules.',
  'Paying with gift cards or unauthorized promo codes might not generate valid commissions. Different brand might have different rules.',
  'Cancelled, returned, refunded orders may not be eligible to secure valid commissions.',
]

/** How a retailer pays, or what a product earns that Home has turned into a link. */
export function PaymentDetail({ navigation, route }: ScreenProps<'PaymentDetail'>) {
  const dispatch = useAppDispatch()
  const from = route.params?.from
  const isLink = from === 'link'
  // The shop, opened from here, lets go of the retailer.
  const [selected] = useState(useAppSelector(state => state.retailers.currentSelectRetailer))
  const { item = {} } = selected

  const website = isLink ? item.shortUrl : item.link
  const countries = (isLink ? item.commission?.countries : item.country) ?? []
  const { detail = [], lockDescription } = (isLink ? item.commission : item) ?? {}

  function openWebsite() {
    if (isLink) return void openLink(website)
    dispatch(setCurrentSelectRetailer(selected))
    navigation.navigate('RetailersDetail', { from })
  }

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      {Boolean(website) && (
        <Block title="Website">
          <DefaultButton accessibilityRole="link" hitSlop={10} onPress={openWebsite}>
            <Text style={styles.link}>{website}</Text>
          </DefaultButton>
        </Block>
      )}
      {detail.length > 0 && (
        <Block title="Commission rate conditions">
          <RateTable rows={detail} />
        </Block>
      )}
      {countries.length > 0 && (
        <Block title="Countries">
          <Countries names={countries.join(', ')} />
        </Block>
      )}
      {Boolean(lockDescription) && (
        <Block title="Pending period" note="( Time from pending to confirm )">
          <Text style={styles.text}>{lockDescription}</Text>
        </Block>
      )}
      <Block title="Description">
        {NOTES.map((note, index) => (
          <View key={note} style={styles.line}>
            <Text style={[styles.text, styles.number]}>{index + 1}.</Text>
            <Text style={[styles.text, styles.rest]}>{note}</Text>
          </View>
        ))}
      </Block>
    </ScrollView>
  )
}

function Block({ title, note, children }: { title: string; note?: string; children: ReactNode }) {
  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {note && <Text style={styles.note}>{note}</Text>}
      </View>
      {children}
    </View>
  )
}

function Countries({ names }: { names: string }) {
  const [isOpen, setIsOpen] = useState(false)
  const [isTooLong, setIsTooLong] = useState(false)
  return (
    <View style={styles.line}>
      <ClampedText
        lines={3}
        lineHeight={pt(36)}
        isOpen={isOpen}
        onTooLong={() => setIsTooLong(true)}
        style={[styles.text, styles.rest]}
      >
        {names}
      </ClampedText>
      {isTooLong && <MoreButton subject="countries" isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { gap: pt(40), paddingHorizontal: pt(32), paddingTop: pt(24), paddingBottom: pt(60) },
  block: { gap: pt(16) },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: pt(20) },
  title: { ...FONTS.SFProText500, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  note: { ...FONTS.SFProText400, fontSize: pt(20), color: COLORS.gray14 },
  text: { ...FONTS.SFProText300, fontSize: pt(26), lineHeight: pt(36), color: COLORS.weightBlack },
  // Dark enough to be read on white.
  link: {
    ...FONTS.SFProText300,
    fontSize: pt(26),
    lineHeight: pt(36),
    color: '#0068C9',
    textDecorationLine: 'underline',
  },
  line: { flexDirection: 'row', gap: pt(12) },
  // the notes begin below each other
  number: { minWidth: pt(28) },
  rest: { flex: 1 },
})
