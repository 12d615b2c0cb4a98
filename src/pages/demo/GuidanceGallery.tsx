import { StyleSheet, View } from 'react-native'
import { checkGotItStep, setNewGuidData } from '@/actions/app/guide'
import { TextButton } from '@/components/buttons/TextButton'
import { GuidePop } from '@/components/guidance/GuidePop'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { useAppDispatch } from '@/store/rootStore'
import type { BubbleKey } from '@/utils/guideBubbles'
import { GUIDE_POPS } from '@/utils/guidePops'
import { GallerySection } from './GallerySection'

const BUBBLES: BubbleKey[] = ['RETAILERS', 'ADDPOST', 'REDIRECT_LINK']

/** Who sees what depends on the login: bubbles are for new accounts, step pop-ups for old ones. */
export function GuidanceGallery() {
  const dispatch = useAppDispatch()
  const { createShop, createPostIG, createPostTT } = GUIDE_POPS
  return (
    <GallerySection title="Guidance">
      <TextButton title="One step" size="small" color="light" onPress={() => dispatch(checkGotItStep(createShop))} />
      <TextButton title="A tour" size="small" color="light" onPress={() => dispatch(checkGotItStep(createPostIG))} />
      {BUBBLES.map(key => (
        <View key={key} style={styles.guided}>
          <NoviceGuidance guidKey={key} style={styles.bubble} imgstyle={styles.arrow}>
            <TextButton title="Understood" size="small" color="black" onPress={() => setNewGuidData(key)} />
          </NoviceGuidance>
        </View>
      ))}
      <GuidePop id="createShop" style={styles.pop} showArrow />
      <GuidePop id="createPostIG" style={styles.pop} onPress={() => dispatch(checkGotItStep(createPostTT))} />
      <GuidePop id="createPostTT" style={styles.pop} />
    </GallerySection>
  )
}

const styles = StyleSheet.create({
  guided: {
    width: '100%',
    height: pt(420),
    justifyContent: 'flex-end',
    padding: pt(20),
    backgroundColor: COLORS.gary2,
  },
  bubble: { width: pt(600), bottom: pt(95), left: pt(51) },
  arrow: { alignItems: 'center' },
  pop: { top: pt(480) },
})
