import Share from 'lucide-react-native/icons/share'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { usePageClick } from '@/core/tracking/usePageClick'
import { RedirectChip } from '@/pages/bio/redirect/RedirectChip'
import { usePublicAddress } from './usePublicAddress'

/** Where visitors find the page. */
export function AddressRow({ onShare }: { onShare: () => void }) {
  const address = usePublicAddress()
  const click = usePageClick()
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <Text
          numberOfLines={1}
          style={styles.address}
          onPress={() => click('edit_bio_links', 'bio_link.', { url: address })}
        >
          {address}
        </Text>
        <IconButton
          accessibilityLabel="Share my BIO"
          type="image"
          source={Share}
          size={pt(34)}
          style={styles.share}
          onPress={() => {
            click('edit_bio_share_btn', 'bio_share_btn')
            onShare()
          }}
        />
      </View>
      <RedirectChip />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    zIndex: 1, // the chip's help bubble reaches over the page
    height: pt(82),
    paddingHorizontal: pt(14),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: COLORS.white,
  },
  box: {
    width: pt(461),
    height: pt(58),
    paddingLeft: pt(16),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: pt(8),
    backgroundColor: '#F6F6F6',
  },
  address: { ...FONTS.SFProText400, flexShrink: 1, maxWidth: pt(380), fontSize: pt(24), color: COLORS.black3 },
  share: { width: pt(56), height: pt(56), backgroundColor: 'transparent' },
})
