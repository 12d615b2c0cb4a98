/*
 * Draws one collection as a pressable row with a grip, its name, its item count and an arrow. It
 * holds no state and leaves the press to its parent. Dragging and swiping come from what
 * `BioCollections` wraps around it; the grip is just a picture.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import GripVertical from 'lucide-react-native/icons/grip-vertical'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { Collection } from '@/types/feed'

interface CollectionRowProps {
  /**
   * An empty `id` disables the press, so a collection still to be created can't be opened.
   */
  collection: Collection
  onPress: () => void
}

/** The front of a row, whose buttons lie behind it. */
export function CollectionRow({ collection: { id, name, itemCount }, onPress }: CollectionRowProps) {
  return (
    <DefaultButton activeOpacity={0.7} disabled={!id} onPress={onPress} style={styles.row}>
      <Vector icon={GripVertical} size={pt(36)} color={COLORS.gray14} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.count}>{itemCount} / 999 items</Text>
      </View>
      <Vector icon={ChevronRight} size={pt(36)} color={COLORS.weightBlack} />
    </DefaultButton>
  )
}

/**
 * The full height fills the fixed-size view that `BioCollections` puts around the row. The
 * background has to stay opaque, or Share and Delete would show through from behind.
 */
const styles = StyleSheet.create({
  row: {
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(24),
    paddingHorizontal: pt(24),
    backgroundColor: COLORS.gary2,
  },
  texts: { flex: 1, gap: pt(4) },
  name: { ...FONTS.SFProText500, fontSize: pt(28), lineHeight: pt(40), color: COLORS.weightBlack },
  count: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(32), color: COLORS.gray14 },
})
