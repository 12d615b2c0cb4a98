import Link from 'lucide-react-native/icons/link'
import Palette from 'lucide-react-native/icons/palette'
import Share from 'lucide-react-native/icons/share-2'
import ShoppingBag from 'lucide-react-native/icons/shopping-bag'
import User from 'lucide-react-native/icons/user-round'
import { type ComponentType, type Dispatch, memo, type SetStateAction, useState } from 'react'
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
import type { VectorIcon } from '@/types/vectorIcon'

interface SheetProps {
  id: string
  showSheet: boolean
  onClose: () => void
  onShow: () => void
}

interface Entry {
  label: string
  icon: VectorIcon
  event: string
  Sheet: ComponentType<SheetProps>
}

const SHOP: Entry = { label: 'Shop', icon: ShoppingBag, event: 'shop', Sheet: BioPosts }
const ENTRIES: Entry[] = [
  { label: 'Appearance', icon: Palette, event: 'appearance', Sheet: GeneralStyleSheet },
  { label: 'Profile', icon: User, event: 'profile', Sheet: ProfileSheet },
  SHOP,
  { label: 'Socials', icon: Share, event: 'social', Sheet: ScoialsActionSheet },
  { label: 'Links', icon: Link, event: 'links', Sheet: LinkActionSheet },
]

/** The way to everything that can be changed on a page. */
export const EditBottomBar = memo(function EditBottomBar() {
  const dispatch = useAppDispatch()
  const { bottom } = useSafeAreaInsets()
  const [opened, setOpened] = useState<Entry>()
  const isShopWanted = useAppSelector(state => state.post.showPostSheet)

  const press = (entry: Entry) => {
    setOpened(entry)
    trackClick(dispatch, { eventName: `${entry.event}_click`, spmCurr: `vavorudi.bioedit.nav.${entry.event}` })
  }

  return (
    <View style={[styles.panel, { paddingBottom: bottom }]}>
      <View accessibilityRole="toolbar" aria-label="Edit the page" style={styles.bar}>
        {ENTRIES.map(entry => (
          <DefaultButton key={entry.label} onPress={() => press(entry)} style={styles.entry}>
            <View style={[styles.icon, entry === SHOP && styles.shopIcon]}>
              <Vector icon={entry.icon} size={pt(44)} color={entry === SHOP ? COLORS.white : COLORS.weightBlack} />
            </View>
            <Text style={styles.label}>{entry.label}</Text>
          </DefaultButton>
        ))}
      </View>
      {ENTRIES.map(entry => (
        <EntrySheet
          key={entry.label}
          entry={entry}
          isOpen={entry === opened || (entry === SHOP && isShopWanted)}
          setOpened={setOpened}
        />
      ))}
    </View>
  )
})

interface EntrySheetProps {
  entry: Entry
  isOpen: boolean
  setOpened: Dispatch<SetStateAction<Entry | undefined>>
}

/** Closed ones stay, with all that they hold. Each is drawn by itself, so that a press draws only what it opens. */
const EntrySheet = memo(function EntrySheet({ entry, isOpen, setOpened }: EntrySheetProps) {
  const dispatch = useAppDispatch()
  return (
    <entry.Sheet
      id={`${entry.event}FromBottom`}
      showSheet={isOpen}
      onShow={() => setOpened(entry)}
      onClose={() => {
        // one that has gone down may not close one that was opened meanwhile
        setOpened(opened => (opened === entry ? undefined : opened))
        if (entry === SHOP) dispatch(setShowPostSheet(false))
      }}
    />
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
