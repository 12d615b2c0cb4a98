import { useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { useAppSelector } from '@/store/rootStore'
import { getTimeZone } from './timeZones'

interface TimeZoneListProps {
  /** The `value` of the chosen entry. */
  zone: string
  /** The zones are named as they are then; 0 is now. */
  time: number
  onPick: (zone: string) => void
}

/** Takes the place of a form while its zone is chosen. */
export function TimeZoneList({ zone, time, onPick }: TimeZoneListProps) {
  const zones = useAppSelector(state => state.link.timeZoneList)
  const list = useRef<ScrollView>(null)
  const place = zones.findIndex(({ value }) => value === zone)

  return (
    <ScrollView
      ref={list}
      role="radiogroup"
      nestedScrollEnabled
      showsVerticalScrollIndicator={false}
      onContentSizeChange={() => list.current?.scrollTo({ y: Math.max(0, place) * ROW, animated: false })}
      style={styles.list}
    >
      {zones.map(entry => (
        <TextButton
          key={entry.value}
          title={getTimeZone(entry, time || Date.now())}
          color="light"
          accessibilityRole="radio"
          aria-checked={entry.value === zone}
          onPress={() => onPick(entry.value)}
          style={[styles.row, entry.value === zone && styles.chosen]}
          textStyle={styles.text}
        />
      ))}
    </ScrollView>
  )
}

const ROW = pt(74)

const styles = StyleSheet.create({
  list: { height: pt(429), marginTop: pt(27), marginHorizontal: pt(32) },
  row: { width: '100%', height: ROW, borderWidth: 0 },
  chosen: { backgroundColor: '#eee' },
  text: { fontSize: pt(28), color: COLORS.weightBlack },
})
