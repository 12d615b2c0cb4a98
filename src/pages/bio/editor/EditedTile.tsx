import Ellipsis from 'lucide-react-native/icons/ellipsis'
import Trash from 'lucide-react-native/icons/trash-2'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { isUnpublished } from '@/pages/bio/isUnpublished'
import type { FeedEntry } from '@/types/feed'
import { TileFace, tileBox } from './ShopTile'
import { useTileActions } from './TileActions'

/** A tile of the shop with all that a creator can do there. */
export function EditedTile({ entry, index }: { entry: FeedEntry; index: number }) {
  const { inCollection, open, manage, addProducts } = useTileActions()
  const isDeletedAtOnce = isUnpublished(entry) && !inCollection
  const name = entry.type === 'Post' ? entry.data.title || 'post' : entry.data.sku.title

  return (
    <View style={styles.tile}>
      <DefaultButton activeOpacity={0.9} onPress={() => open(entry, index)} style={tileBox}>
        <TileFace entry={entry} withCounts />
      </DefaultButton>
      <DefaultButton
        accessibilityLabel={`${isDeletedAtOnce ? 'Delete' : 'Manage'} ${name}`}
        hitSlop={10}
        onPress={() => manage(entry, index)}
        style={[styles.chip, styles.manage]}
      >
        <Vector icon={isDeletedAtOnce ? Trash : Ellipsis} size={pt(32)} color={COLORS.white} />
      </DefaultButton>
      {entry.type === 'Post' && (
        <DefaultButton onPress={() => addProducts(entry, index)} style={[styles.chip, styles.add]}>
          <Text style={styles.addText}>Add products</Text>
        </DefaultButton>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  tile: { flex: 1 },
  chip: { position: 'absolute', alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  manage: { top: pt(8), right: pt(8), width: pt(48), height: pt(48), borderRadius: pt(24) },
  add: {
    right: pt(8),
    bottom: pt(20),
    height: pt(44),
    paddingHorizontal: pt(16),
    borderWidth: 1,
    borderColor: COLORS.white,
    borderRadius: pt(22),
  },
  addText: { ...FONTS.SFProText500, fontSize: pt(20), lineHeight: pt(28), color: COLORS.white },
})
