import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { LayoutAnimation, Platform, ScrollView, StyleSheet, Text } from 'react-native'
import Animated from 'react-native-reanimated'
import { addCategoryCheckTree, deleteCategoryCheckTree } from '@/actions/product/filterCategory'
import { loadCategories } from '@/actions/product/filterOptions'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { CheckMark } from '@/components/fields/CheckMark'
import { RadioMark } from '@/components/fields/RadioMark'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { LAST_LEVEL } from '@/utils/categoryPath'
import { LoadedPane } from './LoadedPane'
import { type CategoryRow, visibleCategories } from './visibleCategories'

export function CategoryPane() {
  const { categoryList, fetchingCategoryList, categoryListError, categorySelectTree } = useAppSelector(
    state => state.filterCategory,
  )
  return (
    <LoadedPane
      isEmpty={!categoryList.length}
      isLoading={fetchingCategoryList}
      hasFailed={categoryListError}
      load={loadCategories}
    >
      <ScrollView>
        {visibleCategories(categoryList, categorySelectTree).map(row => (
          <Row key={row.category.id} {...row} />
        ))}
      </ScrollView>
    </LoadedPane>
  )
}

function Row({ category, level, isChosen }: CategoryRow) {
  const dispatch = useAppDispatch()
  const isLast = level === LAST_LEVEL
  const canOpen = level < 2 || (!isLast && category.children.length > 0)

  const press = () => {
    if (Platform.OS === 'ios') LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    const choice = { id: category.id, levelNum: level }
    dispatch(isChosen ? deleteCategoryCheckTree(choice) : addCategoryCheckTree(choice))
  }

  return (
    <DefaultButton
      accessibilityRole="checkbox"
      aria-checked={isChosen}
      style={[styles.row, { paddingLeft: INDENTS[level] }]}
      onPress={press}
    >
      {isLast ? <CheckMark checked={isChosen} /> : <RadioMark checked={isChosen} />}
      <Text numberOfLines={1} style={[styles.name, isChosen && !isLast && styles.chosen]}>
        {category.name}
      </Text>
      {canOpen && (
        <Animated.View style={{ ...TURNING, transform: [{ rotate: isChosen ? '180deg' : '0deg' }] }}>
          <Vector icon={ChevronDown} size={pt(32)} color={COLORS.weightBlack} />
        </Animated.View>
      )}
    </DefaultButton>
  )
}

const TURNING = {
  transitionProperty: 'transform',
  transitionDuration: 150,
  transitionTimingFunction: 'linear',
} as const

const INDENTS = [pt(30), pt(70), pt(110), pt(110)]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pt(20), height: pt(84), paddingRight: pt(24) },
  name: { ...FONTS.SFProText400, flex: 1, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  chosen: FONTS.SFProText600,
})
