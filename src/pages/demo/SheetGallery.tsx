import { useState } from 'react'
import { StyleSheet, TextInput, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated'
import { setNewGuidData } from '@/actions/app/guide'
import { TextButton } from '@/components/buttons/TextButton'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { CModal } from '@/components/overlays/CModal'
import { LoadingLayer } from '@/components/overlays/LoadingLayer'
import { OwnDrag } from '@/components/overlays/OwnDrag'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { GallerySection } from './GallerySection'

export function SheetGallery() {
  const [open, setOpen] = useState(false)
  return (
    <GallerySection title="Pieces in a sheet">
      <TextButton title="Pieces" size="small" color="black" onPress={() => setOpen(true)} />
      <CActionSheet
        id="galleryPieces"
        accessibilityLabel="Pieces"
        showSheet={open}
        onClose={() => setOpen(false)}
        sheetStyle={styles.sheet}
        showModeRender={<Pieces close={() => setOpen(false)} />}
      />
    </GallerySection>
  )
}

function Pieces({ close }: { close: () => void }) {
  const [asks, setAsks] = useState(false)
  const [loads, setLoads] = useState(false)
  const closeBoth = () => {
    setAsks(false)
    close()
  }
  return (
    <>
      <View>
        <NoviceGuidance guidKey="RETAILERS" style={styles.bubble} imgstyle={styles.arrow}>
          <TextButton title="Retailers" color="light" onPress={() => setNewGuidData('RETAILERS')} />
        </NoviceGuidance>
      </View>
      <TextInput accessibilityLabel="Note" placeholder="Kept until the next opening" style={styles.field} />
      <Knob />
      <View style={styles.box}>
        <TextButton title="Load" size="small" color="light" onPress={() => setLoads(true)} />
        {loads && <LoadingLayer />}
      </View>
      <TextButton title="Ask" size="small" color="light" onPress={() => setAsks(true)} />
      <CModal
        isVisible={asks}
        isView
        title="Before you go on"
        desc={'A long text scrolls, and the buttons stay. '.repeat(50)}
        btns={[
          { text: 'Stay', onPress: () => setAsks(false) },
          { text: 'Close both', positive: true, onPress: closeBoth },
        ]}
      />
    </>
  )
}

const LOWEST = pt(140)

/** Moved up and down by the finger, which the sheet leaves to it. */
function Knob() {
  const place = useSharedValue(0)
  const drag = Gesture.Pan().onChange(({ changeY }) => place.set(Math.min(LOWEST, Math.max(0, place.get() + changeY))))
  const motion = useAnimatedStyle(() => ({ transform: [{ translateY: place.get() }] }))
  return (
    <OwnDrag style={styles.track}>
      <GestureDetector gesture={drag}>
        <Animated.View role="img" aria-label="Knob" style={[styles.knob, motion]} />
      </GestureDetector>
    </OwnDrag>
  )
}

const styles = StyleSheet.create({
  sheet: { gap: pt(24), paddingHorizontal: pt(32) },
  bubble: { left: 0, bottom: pt(100), width: pt(686) },
  arrow: { alignItems: 'center' },
  field: { padding: pt(20), fontSize: pt(28), backgroundColor: COLORS.gary2 },
  track: { width: pt(60), height: pt(200), backgroundColor: COLORS.gary2 },
  knob: { width: pt(60), height: pt(60), backgroundColor: COLORS.black2 },
  box: { height: pt(160), alignItems: 'center', justifyContent: 'center' },
})
