import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DragSort } from '@/components/lists/DragSort'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { SIZES } from '@/core/look/styles'
import { SAMPLE_AVATAR } from './samplePictures'

const CELL = { width: SIZES.width / 5, height: 48 }
const TILES = Array.from({ length: 9 }, (_, place) => ({ icon: SAMPLE_AVATAR, txt: place }))

interface OneRowsPageProps {
  onDragStart: () => void
  onDragEnd: () => void
}

/** Tiles that are dragged into a new order. */
export function OneRowsPage({ onDragStart, onDragEnd }: OneRowsPageProps) {
  const [tiles, setTiles] = useState(TILES)
  return (
    <View style={styles.page}>
      <DragSort
        dataSource={tiles}
        parentWidth={SIZES.width}
        childrenWidth={CELL.width}
        childrenHeight={CELL.height}
        keyExtractor={({ txt }) => `${txt}`}
        onDragStart={onDragStart}
        onDragEnd={onDragEnd}
        onDataChange={setTiles}
        renderItem={({ icon, txt }) => (
          <View style={styles.tile}>
            <Image source={{ uri: icon }} style={styles.icon} />
            <Text style={styles.number}>{txt}</Text>
          </View>
        )}
      >
        <Text>我是占位行</Text>
        <Text>我是占位行</Text>
      </DragSort>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { width: SIZES.width, marginHorizontal: -pt(24) },
  tile: {
    width: CELL.width - 4,
    height: CELL.height - 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#7d5fdd',
  },
  icon: { width: CELL.width / 2, height: 16 },
  number: { fontSize: 18, color: '#fff' },
})
