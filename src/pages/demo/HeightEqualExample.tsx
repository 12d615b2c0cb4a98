import { useRef } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { ListView, type ListViewHandle } from '@/components/lists/ListView'
import { SwipeableRow } from '@/components/lists/SwipeableRow'
import { COLORS } from '@/core/look/styles'

const TEN = Array.from({ length: 10 }, (_, place) => place)
const SECTIONS = TEN.map(() => ({ items: TEN }))
const HEIGHT = 50

/** Ten sections of ten rows. */
export function HeightEqualExample() {
  const list = useRef<ListViewHandle>(null)
  return (
    <ListView<number>
      ref={list}
      data={SECTIONS}
      headerStickyEnabled
      heightForSection={() => HEIGHT}
      renderSection={section => (
        <View style={styles.section}>
          <Text>Section {section}</Text>
        </View>
      )}
      heightForIndexPath={() => HEIGHT}
      renderIndexPath={({ section, item }) => (
        <SwipeableRow key={`${section}.${item}`}>
          <View style={styles.row}>
            <Text>
              Section {section} Row {item}
            </Text>
          </View>
        </SwipeableRow>
      )}
      onRefresh={() => list.current?.endRefresh()}
      allLoaded
    />
  )
}

const styles = StyleSheet.create({
  section: { height: HEIGHT, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.gray6 },
  row: { height: HEIGHT, justifyContent: 'center', borderBottomWidth: 1, borderColor: '#EEE', backgroundColor: '#fff' },
})
