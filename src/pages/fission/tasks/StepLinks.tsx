import Copy from 'lucide-react-native/icons/copy'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { copyText } from '@/core/messages/copyText'
import { openLink } from '@/core/openLink'
import { placed } from '@/pages/fission/placed'
import { useAppDispatch } from '@/store/rootStore'
import type { ReferralStep } from '@/types/referral'
import { getproductOrClickFormat } from '@/utils/money'
import { TitleStrip } from './TitleStrip'

/** The links that a step is about, each with its count. */
export function StepLinks({ data: { title, data } }: { data: NonNullable<ReferralStep['links']> }) {
  const dispatch = useAppDispatch()
  const copy = (url: string) => dispatch(copyText(url, 'Link is copied.'))
  return (
    <View style={styles.box}>
      <TitleStrip title={title} style={styles.title} />
      {placed(data).map(({ key, item: { url, count } }) => (
        <View key={key} style={styles.row}>
          <Text style={styles.count}>{getproductOrClickFormat(count)}</Text>
          <DefaultButton accessibilityRole="link" onPress={() => openLink(url)} style={styles.link}>
            <Text numberOfLines={1} style={styles.url}>
              {url}
            </Text>
          </DefaultButton>
          <IconButton
            accessibilityLabel={`Copy ${url}`}
            type="image"
            source={Copy}
            onPress={() => copy(url)}
            style={styles.copy}
          />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  box: { marginTop: pt(20), paddingBottom: pt(36), borderRadius: pt(8), backgroundColor: COLORS.gary2 },
  title: { width: pt(558), paddingLeft: pt(24) },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: pt(28), paddingHorizontal: pt(24) },
  count: {
    ...FONTS.SFProText600,
    minWidth: pt(72),
    marginRight: pt(12),
    fontSize: pt(24),
    lineHeight: pt(34),
    color: COLORS.weightBlack,
  },
  link: { flex: 1 },
  url: {
    ...FONTS.SFProText300,
    fontSize: pt(22),
    lineHeight: pt(34),
    textDecorationLine: 'underline',
    color: COLORS.weightBlack,
  },
  copy: { width: pt(32), height: pt(32), marginLeft: pt(48), backgroundColor: 'transparent' },
})
