import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActionBar } from '@/components/tabs/ActionBar'
import { ActionBarPlus } from '@/components/tabs/ActionBarPlus'
import { pt } from '@/core/look/pt'
import { SIZES } from '@/core/look/styles'
import { GallerySection } from './GallerySection'

const CATEGORIES = ['All', 'Women', 'Men', 'Kids', 'Beauty', 'Home']

export function TabGallery() {
  const [tab, setTab] = useState<0 | 1>(0)
  const [category, setCategory] = useState('Men')
  return (
    <GallerySection title="Tab bars">
      <View style={styles.bars}>
        <ActionBar num={2} active={tab} leftBtnClick={() => setTab(0)} rightBtnClick={() => setTab(1)} />
        <ActionBar num={1} />
        <ActionBarPlus
          data={CATEGORIES.map(name => ({ name, selected: name === category }))}
          onSelected={({ name }) => setCategory(name)}
        />
      </View>
    </GallerySection>
  )
}

// they span the window
const styles = StyleSheet.create({
  bars: { width: SIZES.width, marginHorizontal: -pt(24), gap: pt(24) },
})
