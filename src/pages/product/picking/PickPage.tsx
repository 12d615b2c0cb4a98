import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { GuidePop } from '@/components/guidance/GuidePop'
import { COLORS } from '@/core/look/styles'
import { useAppSelector } from '@/store/rootStore'
import { PICK_POPS, type PickListName } from '@/utils/pickPops'
import { usePickVisit } from './usePickVisit'

/** What all screens have in common on which products are picked. */
export function PickPage({ list, children }: { list: PickListName; children: ReactNode }) {
  usePickVisit(list)
  const position = useAppSelector(state => state.editorPosition.currentSearchPosition)

  return (
    <View style={styles.page}>
      {children}
      <GuidePop id={PICK_POPS[list][position]} style={styles.pop} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  pop: { bottom: '20%' },
})
