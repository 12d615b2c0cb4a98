import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LayerNameProps, LayerRole } from './LayerName.types'
import { useReaderPlace } from './readerPlace'

/** Says what a sheet or dialog is about, at its start: there a phone's screen reader begins. */
export function LayerName({ name, isOpen }: LayerNameProps) {
  const view = useRef<View>(null)
  useReaderPlace({ isOpen, start: () => view.current })
  return <View ref={view} accessible accessibilityRole="header" accessibilityLabel={name} style={styles.strip} />
}

/** Phones would read the name twice. */
export const layerRole: LayerRole = () => ({})

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, height: 20, pointerEvents: 'none' },
})
