import { useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LayerNameProps, LayerRole } from './LayerName.types'
import { beginAnew, useReaderPlace } from './readerPlace'
import { TitlePlace } from './titlePlace'

/** Says what a sheet or dialog is about where a phone's screen reader begins: at its title, or at its start if it shows none. */
export function LayerName({ name, isOpen, children }: LayerNameProps) {
  const [title, setTitle] = useState<View | null>(null)
  const enter = useCallback((view: View | null) => {
    setTitle(view)
    if (view) beginAnew()
  }, [])
  return (
    <TitlePlace.Provider value={enter}>
      {/* comes before a field that takes the keyboard, and the reader with it */}
      <Beginning name={name} isOpen={isOpen} title={title} />
      {children}
    </TitlePlace.Provider>
  )
}

function Beginning({ name, isOpen, title }: Omit<LayerNameProps, 'children'> & { title: View | null }) {
  const strip = useRef<View>(null)
  useReaderPlace({ isOpen, start: () => title ?? strip.current })
  if (title) return null
  return <View ref={strip} accessible accessibilityRole="header" accessibilityLabel={name} style={styles.strip} />
}

/** Phones would read the name twice. */
export const layerRole: LayerRole = () => ({})

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, height: 20, pointerEvents: 'none' },
})
