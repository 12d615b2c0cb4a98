import CircleX from 'lucide-react-native/icons/circle-x'
import Search from 'lucide-react-native/icons/search'
import { memo, type ReactNode, type Ref, useDeferredValue, useMemo, useRef, useState } from 'react'
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { type RowsHandle, useNearRows } from '@/components/lists/useNearRows'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS, SIZES } from '@/core/look/styles'
import { fieldFrame } from '@/platform/input/fieldFocus'
import { useSpoken } from '@/platform/screenReader/spoken'
import { cardsBetween } from '@/utils/masonry'
import { LetterIndex } from './LetterIndex'
import { type Line, letterLines, type Named } from './letterLines'

interface LetterPaneProps<Entry> {
  /** What is listed: "brands". */
  what: string
  entries: Entry[]
  rowHeight: number
  /** Must stay the same function. */
  renderRow: (entry: Entry) => ReactNode
}

/** Thousands of names by their letters, to search and to leaf through. */
export function LetterPane<Entry extends Named>({ what, entries, rowHeight, renderRow }: LetterPaneProps<Entry>) {
  const [query, setQuery] = useState('')
  const wanted = useDeferredValue(query.toLowerCase())
  const { lines, starts, height } = useMemo(() => {
    const found = wanted ? entries.filter(({ brandName }) => brandName.toLowerCase().includes(wanted)) : entries
    return letterLines(found, { title: TITLE_HEIGHT, row: rowHeight })
  }, [entries, wanted, rowHeight])

  const isMissing = wanted !== '' && !lines.length
  useSpoken(isMissing && 'No results found')

  const scrollView = useRef<ScrollView>(null)
  const rows = useRef<RowsHandle>(null)

  const jump = (position: number, by: 'touch' | 'drag') => {
    const isEmpty = starts[position] === (starts[position + 1] ?? height)
    if (by === 'drag' || !isEmpty) scrollView.current?.scrollTo({ y: starts[position], animated: false })
  }

  return (
    <View style={styles.pane}>
      <SearchRow placeholder={`Search ${entries.length} ${what}`} query={query} onChange={setQuery} />
      {isMissing ? (
        <View role="status" style={styles.empty}>
          <Text style={styles.emptyText}>No RESULTS FOUND FOR</Text>
          <Text numberOfLines={1} style={styles.emptyText}>{`“${query}“`}</Text>
        </View>
      ) : (
        <View style={styles.pane}>
          <ScrollView
            ref={scrollView}
            showsVerticalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="on-drag"
            scrollEventThrottle={16}
            onScroll={({ nativeEvent }) => rows.current?.follow(nativeEvent.contentOffset.y)}
          >
            <View style={{ height }}>
              <Lines ref={rows} lines={lines} renderRow={renderRow} />
            </View>
          </ScrollView>
          <LetterIndex onReach={jump} />
        </View>
      )}
    </View>
  )
}

interface SearchRowProps {
  placeholder: string
  query: string
  onChange: (query: string) => void
}

function SearchRow({ placeholder, query, onChange }: SearchRowProps) {
  return (
    <View {...fieldFrame} style={styles.search}>
      <Vector icon={Search} size={pt(32)} color={COLORS.gray14} />
      <TextInput
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={COLORS.gray14}
        value={query}
        onChangeText={onChange}
        maxLength={50}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false} // brands are no words
        returnKeyType="done"
        style={styles.input}
      />
      {query !== '' && (
        <IconButton
          accessibilityLabel="Clear"
          type="image"
          source={CircleX}
          color={COLORS.gray14}
          style={styles.clear}
          onPress={() => onChange('')}
        />
      )}
    </View>
  )
}

interface LinesProps<Entry> {
  ref: Ref<RowsHandle>
  lines: Line<Entry>[]
  renderRow: (entry: Entry) => ReactNode
}

function Lines<Entry extends Named>({ ref, lines, renderRow }: LinesProps<Entry>) {
  const { drawn, setFocused } = useNearRows(ref, {
    count: lines.length,
    between: (top, bottom) => cardsBetween(lines, top, bottom),
    viewport: SIZES.height - pt(420), // the rest is header, search field and buttons
    renderAheadOffset: SIZES.height / 2,
  })
  return drawn.map(position => {
    const { top, height, letter, entry } = lines[position] as Line<Entry>
    return (
      <View key={entry?.id ?? letter} onFocus={() => setFocused(position)} style={[styles.line, { top, height }]}>
        {entry ? <Row entry={entry} renderRow={renderRow} /> : <Letter letter={letter} />}
      </View>
    )
  })
}

const Row = memo(function Row<Entry>({ entry, renderRow }: { entry: Entry; renderRow: (entry: Entry) => ReactNode }) {
  return renderRow(entry)
}) as <Entry>(props: { entry: Entry; renderRow: (entry: Entry) => ReactNode }) => ReactNode

const Letter = ({ letter }: { letter: string }) => (
  <Text accessibilityRole="header" style={styles.letter}>
    {letter}
  </Text>
)

const TITLE_HEIGHT = pt(60)

const styles = StyleSheet.create({
  pane: { flex: 1 },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pt(12),
    height: pt(64),
    margin: pt(24),
    marginBottom: pt(8),
    paddingHorizontal: pt(16),
    backgroundColor: COLORS.gary2,
  },
  input: {
    ...FONTS.SFProText400,
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: pt(26),
    color: COLORS.weightBlack,
  },
  clear: { width: pt(32), height: pt(32), backgroundColor: 'transparent' },
  line: { position: 'absolute', left: 0, right: pt(52), justifyContent: 'center' },
  letter: { ...FONTS.SFProText600, paddingLeft: pt(30), fontSize: pt(28), color: COLORS.weightBlack },
  empty: { flex: 1, alignItems: 'center', paddingTop: pt(200), paddingHorizontal: pt(30), gap: pt(12) },
  emptyText: { ...FONTS.SFProText600, fontSize: pt(28), color: COLORS.weightBlack, textAlign: 'center' },
})
