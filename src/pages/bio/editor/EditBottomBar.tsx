import Link from 'lucide-react-native/icons/link'
import Palette from 'lucide-react-native/icons/palette'
import Share from 'lucide-react-native/icons/share-2'
import ShoppingBag from 'lucide-react-native/icons/shopping-bag'
import User from 'lucide-react-native/icons/user-round'
import { memo, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { GeneralStyleSheet } from '@/pages/bio/appearance/GeneralStyleSheet'
import { LinkActionSheet } from '@/pages/bio/links/LinkActionSheet'
import { BioPosts } from '@/pages/bio/posts/BioPosts'
import { ProfileSheet } from '@/pages/bio/profile/ProfileSheet'
import { ScoialsActionSheet } from '@/pages/bio/socials/ScoialsActionSheet'
import { setShowPostSheet } from '@/store/post'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

const ENTRIES = [
  { label: 'Appearance', icon: Palette, event: 'appearance' },
  { label: 'Profile', icon: User, event: 'profile' },
  { label: 'Shop', icon: ShoppingBag, event: 'shop' },
  { label: 'Socials', icon: Share, event: 'social' },
  { label: 'Links', icon: Link, event: 'links' },
] as const

type SheetName = (typeof ENTRIES)[number]['label']

/** The way to everything that can be changed on a page. */
export const EditBottomBar = memo(function EditBottomBar() {
  const dispatch = useAppDispatch()
  const { bottom } = useSafeAreaInsets()
  const [openSheet, setOpenSheet] = useState<SheetName>()
  const isShopWanted = useAppSelector(state => state.post.showPostSheet)

  const press = ({ label, event }: (typeof ENTRIES)[number]) => {
    setOpenSheet(label)
    trackClick(dispatch, { eventName: `${event}_click`, spmCurr: `vavorudi.bioedit.nav.${event}` })
  }
  /** A sheet that has gone down may not close one that was opened meanwhile. */
  const sheet = (name: SheetName) => ({
    showSheet: openSheet === name,
    onClose: () => setOpenSheet(open => (open === name ? undefined : open)),
  })
  const shop = sheet('Shop')

  return (
    <View style={[styles.panel, { paddingBottom: bottom }]}>
      <View accessibilityRole="toolbar" aria-label="Edit the page" style={styles.bar}>
        {ENTRIES.map(entry => (
          <DefaultButton key={entry.label} onPress={() => press(entry)} style={styles.entry}>
            <View style={[styles.icon, entry.label === 'Shop' && styles.shopIcon]}>
              <Vector
                icon={entry.icon}
                size={pt(44)}
                color={entry.label === 'Shop' ? COLORS.white : COLORS.weightBlack}
              />
            </View>
            <Text style={styles.label}>{entry.label}</Text>
          </DefaultButton>
        ))}
      </View>
      <GeneralStyleSheet {...sheet('Appearance')} id="generalStyleSheet" />
      <ProfileSheet {...sheet('Profile')} id="profileFromBottom" onShow={() => setOpenSheet('Profile')} />
      <BioPosts
        showSheet={shop.showSheet || isShopWanted}
        onClose={() => {
          shop.onClose()
          dispatch(setShowPostSheet(false))
        }}
      />
      <ScoialsActionSheet {...sheet('Socials')} />
      <LinkActionSheet {...sheet('Links')} id="linkFromBottom" />
    </View>
  )
})

const styles = StyleSheet.create({
  panel: {
    backgroundColor: COLORS.white,
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  bar: {
    height: pt(156),
    paddingHorizontal: pt(24),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  entry: { width: pt(136), alignItems: 'center', justifyContent: 'flex-end', height: pt(108), gap: pt(6) },
  icon: { width: pt(56), height: pt(56), alignItems: 'center', justifyContent: 'center' },
  shopIcon: { width: pt(72), height: pt(72), borderRadius: pt(36), backgroundColor: COLORS.weightBlack },
  label: { ...FONTS.SFProText400, fontSize: pt(20), lineHeight: pt(28), color: COLORS.weightBlack },
})
