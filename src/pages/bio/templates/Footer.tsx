import Plus from 'lucide-react-native/icons/plus'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Logo } from '@/components/pictures/Logo'
import { Vector } from '@/components/pictures/Vector'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { QuotedText } from '@/components/waiting/QuotedText'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { usePageClick } from '@/core/tracking/usePageClick'
import { setShowPostSheet } from '@/store/post'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { needsWhiteLogo } from '@/utils/template/darkness'
import type { BlockProps } from './blockProps'
import { hintInk, lineInk } from './pageInk'

interface FooterProps extends BlockProps {
  /** The list above holds nothing. */
  showEmptyContainer?: boolean
  /** Shows that the next page of the list loads, and nothing else. */
  type?: 'loading'
}

/** The end of the page. */
export function Footer({ moduleName, element, showEmptyContainer, type }: FooterProps) {
  const inPreview = useEditorPreview()
  const inCollection = useAppSelector(state => state.collections.changeClickCollection)
  const Empty = inCollection ? EmptyCollection : EmptyShop
  return (
    <>
      {showEmptyContainer && !inPreview && <Empty color={lineInk(moduleName, element, 'shop')} />}
      <View style={[styles.footer, showEmptyContainer && styles.afterEmptyShop]}>
        {type === 'loading' ? (
          <LoadingDots />
        ) : (
          <>
            <Text style={[styles.madeWith, { color: hintInk(moduleName, element, 'shop') }]}>Made With</Text>
            <Logo width={59} color={needsWhiteLogo(moduleName, element) ? COLORS.white : COLORS.weightBlack} />
          </>
        )}
      </View>
    </>
  )
}

const EmptyCollection = ({ color }: { color: string }) => (
  <View style={styles.emptyCollection}>
    <QuotedText color={color} lines={['*NO ITEMS* IN', 'THIS COLLECTION.']} />
  </View>
)

/** Two places that invite the creator to add posts. */
function EmptyShop({ color }: { color: string }) {
  const dispatch = useAppDispatch()
  const click = usePageClick()

  const openShopSheet = () => {
    click('edit_post_area', 'shop_post_area', { post_id: '', product_id: '', bio_product_id: '' })
    dispatch(setShowPostSheet(true))
  }
  return (
    <View style={styles.tiles}>
      {['Add a post', 'Add another post'].map(label => (
        <DefaultButton
          key={label}
          accessibilityLabel={label}
          onPress={openShopSheet}
          style={[styles.tile, { borderColor: color }]}
        >
          <Vector icon={Plus} size={pt(48)} color={color} />
        </DefaultButton>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  tiles: {
    width: '100%',
    marginTop: pt(16),
    paddingHorizontal: pt(24),
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  tile: {
    width: pt(347),
    height: pt(347),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
  },
  emptyCollection: { alignItems: 'center', paddingTop: pt(120) },
  footer: { width: '100%', marginTop: pt(16), marginBottom: pt(40), alignItems: 'center' },
  afterEmptyShop: { marginTop: pt(80) },
  madeWith: { fontFamily: 'Times New Roman', fontStyle: 'italic', fontSize: pt(16) },
})
