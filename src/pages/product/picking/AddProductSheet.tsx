import { useNavigation } from '@react-navigation/native'
import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import Bookmark from 'lucide-react-native/icons/bookmark'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import ScanSearch from 'lucide-react-native/icons/scan-search'
import Search from 'lucide-react-native/icons/search'
import Sparkles from 'lucide-react-native/icons/sparkles'
import Store from 'lucide-react-native/icons/store'
import { StyleSheet, Text, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { beginProductSearch } from '@/actions/product/beginProductSearch'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { setVisualSearchFrom } from '@/store/camera'
import { setCurrentGoBackActionSheet } from '@/store/editorPosition'
import { editedPost } from '@/store/post'
import { type AppDispatch, type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { VectorIcon } from '@/types/vectorIcon'

interface Channel {
  title: string
  icon: VectorIcon
  route: 'BioSearch' | 'Cover' | 'Retailers' | 'BioSearchRecs' | 'BioSearchMySaved'
  /** In the names of its event. */
  code?: string
  /** Only a post has a picture to recommend products for. */
  forPosts?: boolean
}

const CHANNELS: Channel[] = [
  { title: 'Search', icon: Search, route: 'BioSearch', code: 'search' },
  { title: 'Visual Search', icon: ScanSearch, route: 'Cover' },
  { title: 'Retailers', icon: Store, route: 'Retailers', code: 'retailer' },
  { title: 'KELPA Recommendation', icon: Sparkles, route: 'BioSearchRecs', code: 'recs', forPosts: true },
  { title: 'My saved', icon: Bookmark, route: 'BioSearchMySaved', code: 'saved' },
]

interface AddProductSheetProps {
  /** After the way back was chosen. */
  onClose: () => void
  /** Before a channel opens its screen. */
  select: () => void
}

/** Where to look for products, for the post that is being edited or for the page's shop. */
export function AddProductSheet({ onClose, select }: AddProductSheetProps) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const isForPost = useAppSelector(state => state.editorPosition.currentSearchPosition === 'ADD_PRODUCT_TO_POST')
  const bubble = isForPost ? 'ADDPRODUCT' : 'ADDPRODUCT_INDEPENDENT'

  function open({ route, code }: Channel) {
    setNewGuidData(bubble)
    if (code) dispatch(trackSheet(`add_pro_${code}_click`, `vavorudi.bioedit.add_pro_${code}`, isForPost))
    if (route === 'Cover') dispatch(setVisualSearchFrom('POST'))
    select()
    dispatch(beginProductSearch())
    // Back on the post, its products show again.
    dispatch(setCurrentGoBackActionSheet(isForPost ? 'PRODUCT_LIST_ACTION_SHEET' : null))
    navigation.navigate(route, { from: isForPost ? 'post' : 'product' })
  }

  function goBack() {
    dispatch(trackSheet('add_pro_back_click', 'vavorudi.bioedit.add_pro_back', true))
    onClose()
  }

  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <LayerTitle text="ADD PRODUCTS" style={styles.heading} />
        <IconButton
          accessibilityLabel="Back"
          type="image"
          source={ArrowLeft}
          color={COLORS.weightBlack}
          style={styles.back}
          onPress={goBack}
        />
      </View>
      <NoviceGuidance guidKey={bubble} style={styles.bubble} imgstyle={styles.bubbleArrow} />
      {CHANNELS.filter(({ forPosts }) => isForPost || !forPosts).map(channel => (
        <DefaultButton key={channel.title} style={styles.row} onPress={() => open(channel)}>
          <Vector icon={channel.icon} size={pt(44)} color={COLORS.weightBlack} />
          <Text style={styles.title}>{channel.title}</Text>
          <Vector icon={ChevronRight} size={pt(36)} color={COLORS.gray14} />
        </DefaultButton>
      ))}
    </View>
  )
}

const trackSheet =
  (eventName: string, spmCurr: string, withPost: boolean) => (dispatch: AppDispatch, getState: () => RootState) => {
    const page = getState().editor.myTemplateDetail.data
    const eventData = {
      ...(withPost && { post_id: editedPost(getState())?.id ?? null }),
      template_id: page?.parentId ?? '',
      bio_template_id: page?.id ?? '',
    }
    trackClick(dispatch, { eventName, spmCurr, eventData })
  }

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: pt(32) },
  header: { height: pt(88), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  heading: { ...FONTS.SFProText700, fontSize: pt(32), lineHeight: pt(40), color: COLORS.weightBlack },
  back: { width: pt(48), height: pt(48), backgroundColor: 'transparent' },
  bubble: { top: pt(-60), left: pt(24), width: pt(702) },
  bubbleArrow: { marginLeft: pt(330) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(24),
    height: pt(112),
    borderBottomWidth: pt(1),
    borderColor: COLORS.gray5,
  },
  title: { ...FONTS.SFProText400, flex: 1, fontSize: pt(30), lineHeight: pt(40), color: COLORS.weightBlack },
})
