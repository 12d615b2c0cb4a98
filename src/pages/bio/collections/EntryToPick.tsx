import Check from 'lucide-react-native/icons/check'
import { StyleSheet, View } from 'react-native'
import { tickEntry } from '@/actions/bio/pickEntries'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { ShopTile } from '@/pages/bio/editor/ShopTile'
import { useAppDispatch } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'

/** An entry of the shop to tick. One that the collection holds already stays ticked. */
export function EntryToPick({ entry }: { entry: FeedEntry }) {
  const dispatch = useAppDispatch()
  const isTicked = !!entry.isCollectContent || !!entry.checked
  return (
    <ShopTile entry={entry} withCounts>
      <DefaultButton
        accessibilityRole="checkbox"
        accessibilityLabel={entry.type === 'Post' ? entry.data.title || 'Post' : entry.data.sku.title}
        aria-checked={isTicked}
        activeOpacity={0.9}
        disabled={entry.isCollectContent}
        onPress={() => dispatch(tickEntry(entry))}
        style={styles.veil}
      >
        <View style={[styles.box, isTicked && styles.ticked]}>
          {isTicked && <Vector icon={Check} size={pt(28)} color={COLORS.white} />}
        </View>
      </DefaultButton>
    </ShopTile>
  )
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  box: {
    position: 'absolute',
    top: pt(12),
    right: pt(12),
    width: pt(44),
    height: pt(44),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pt(3),
    borderColor: COLORS.white,
    borderRadius: pt(22),
  },
  ticked: { backgroundColor: COLORS.weightBlack },
})
