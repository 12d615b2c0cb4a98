import { useState } from 'react'
import { ActionBar } from '@/components/ActionBar'
import { ActionBarPlus } from '@/components/ActionBarPlus'
import { GallerySection } from './GallerySection'

const CATEGORIES = ['All', 'Women', 'Men', 'Kids', 'Beauty', 'Home']

export function TabGallery() {
  const [tab, setTab] = useState<0 | 1>(0)
  const [category, setCategory] = useState('Men')
  return (
    <GallerySection title="Tab bars">
      <ActionBar num={2} active={tab} leftBtnClick={() => setTab(0)} rightBtnClick={() => setTab(1)} />
      <ActionBar num={1} />
      <ActionBarPlus
        data={CATEGORIES.map(name => ({ name, selected: name === category }))}
        onSelected={({ name }) => setCategory(name)}
      />
    </GallerySection>
  )
}
