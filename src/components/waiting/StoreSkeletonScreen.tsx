import { StyleSheet, View } from 'react-native'
import { useWait } from '@/components/screens/useWait'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import { Graphic } from './Graphic'

interface StoreSkeletonScreenProps {
  type?: boolean
  /** The page shows its own categories and filters above. */
  isUnderBars?: boolean
}

/** Stands where a page of the store will be: its home, or a list with filters. */
export function StoreSkeletonScreen({ type, isUnderBars }: StoreSkeletonScreenProps) {
  useWait(3000)
  return (
    <View style={styles.page}>
      {!isUnderBars && <Categories />}
      {type ? <StoreHome /> : !isUnderBars && <FilterBar />}
      <Waterfall />
    </View>
  )
}

function StoreHome() {
  return (
    <>
      <Graphic w={750} h={400} mb={58} />
      <TitleRow />
      <View style={[styles.strip, { marginBottom: pt(87) }]}>
        <Card big />
        <Card big />
      </View>
      <TitleRow />
      <View style={[styles.strip, { marginBottom: pt(73) }]}>
        <Card />
        <Card />
        <Card />
      </View>
    </>
  )
}

const FilterBar = () => (
  <View style={styles.filterBar}>
    <View style={styles.filter}>
      <Graphic w={150} h={42} />
    </View>
    <Graphic w={1} h={34} />
    <View style={styles.filter}>
      <Graphic w={150} h={42} />
    </View>
  </View>
)

const Categories = () => (
  <View style={styles.categories}>
    {Array.from('123456', category => (
      <Graphic key={category} w={68} h={32} />
    ))}
  </View>
)

const TitleRow = () => (
  <View style={[styles.ends, styles.titleRow]}>
    <Graphic w={260} h={40} />
    <Graphic w={40} h={40} />
  </View>
)

function Card({ big }: { big?: boolean }) {
  return (
    <View style={{ width: pt(big ? 394 : 298) }}>
      {big ? <Graphic w={394} h={525} mb={12} /> : <Graphic w={298} h={397} mb={19} />}
      <Graphic w={106} h={30} mb={6} />
      <Graphic w={254} h={30} mb={27} />
      <View style={styles.ends}>
        <Graphic w={194} h={30} />
        <Graphic w={44} h={44} br={big ? 22 : 0} style={styles.heart} />
      </View>
    </View>
  )
}

/** Two columns of products. */
export const Waterfall = () => (
  <View style={styles.waterfall}>
    {Array.from('123456', cell => (
      <View key={cell} style={styles.cell}>
        <Card />
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  page: { width: '100%', minHeight: '100%', zIndex: 101, backgroundColor: COLORS.white, overflow: 'hidden' },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  categories: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: pt(88),
    paddingHorizontal: pt(38),
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray8,
    marginBottom: pt(27),
  },
  titleRow: { paddingHorizontal: pt(32), marginBottom: pt(24) },
  strip: { flexDirection: 'row', gap: pt(24), paddingLeft: pt(32) },
  filterBar: { flexDirection: 'row', alignItems: 'center', height: pt(40), marginBottom: pt(24) },
  filter: { flex: 1, alignItems: 'center' },
  heart: { marginTop: pt(-7) },
  waterfall: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderTopWidth: 1,
    borderTopColor: COLORS.gray5,
    marginBottom: pt(73),
  },
  cell: {
    width: SIZES.width / 2,
    paddingHorizontal: pt(38),
    paddingVertical: pt(29),
    borderBottomWidth: 1,
    borderRightWidth: 1,
    borderColor: COLORS.gray5,
  },
})
