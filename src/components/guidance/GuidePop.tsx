import { useEffect } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { clearPopInfo, placeGuidePop, saveGotItStep, seesGuidePops } from '@/actions/app/guide'
import { TextButton } from '@/components/buttons/TextButton'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { Overlay, useInSight } from '@/components/overlays/Overlay'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { LayerName, layerRole } from '@/platform/screenReader/LayerName'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { guidePopClick } from '@/utils/guidePops'

interface GuidePopProps {
  /** The pop-up that this one draws when `checkGotItStep` raises it. */
  id: string
  /** Of the box: its place on the screen. */
  style?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  showArrow?: boolean
  /** Goes on after the button has closed the pop-up. */
  onPress?: () => void
}

/** One step of the guidance. Nothing else can be pressed until its button is. */
export function GuidePop({ id, style, containerStyle, textStyle, showArrow, onPress }: GuidePopProps) {
  const dispatch = useAppDispatch()
  const guide = useAppSelector(state =>
    state.guide.showGuidePopVisible && state.guide.guidePopId === id && seesGuidePops(state) ? state.guide : undefined,
  )

  const isInSight = useInSight()
  useEffect(() => (isInSight ? placeGuidePop(id) : undefined), [isInSight, id])

  if (!guide) return null

  function goToNext() {
    if (!guide) return
    void dispatch(saveGotItStep())
    trackClick(dispatch, guidePopClick(guide))
    void dispatch(clearPopInfo())
    onPress?.()
  }

  return (
    <Overlay modal>
      <View style={[StyleSheet.absoluteFill, containerStyle]}>
        <View {...layerRole(guide.guidePopTitleText)} style={[styles.box, style]}>
          <LayerName name={guide.guidePopTitleText}>
            <LayerTitle text={guide.guidePopTitleText.toUpperCase()} style={[styles.text, styles.title, textStyle]} />
            <Text style={[styles.text, textStyle]}>{guide.guidePopBodyText}</Text>
            <View style={styles.bottom}>
              <Text style={styles.text}>{guide.stepTotal ? `${guide.currentStep}/${guide.stepTotal}` : ''}</Text>
              <TextButton
                title={guide.guidePopButtonText}
                color="light"
                style={styles.button}
                textStyle={styles.buttonText}
                onPress={goToNext}
              />
            </View>
            {showArrow && <View style={styles.arrow} />}
          </LayerName>
        </View>
      </View>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    alignSelf: 'center',
    width: pt(600),
    minHeight: pt(348),
    paddingHorizontal: pt(32),
    paddingTop: pt(40),
    paddingBottom: pt(32),
    borderRadius: pt(16),
    backgroundColor: COLORS.black2,
  },
  text: { ...FONTS.SFProText300, fontSize: pt(28), color: COLORS.white },
  title: { ...FONTS.SFProText700, marginBottom: pt(16) },
  bottom: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
    marginTop: pt(16),
  },
  button: { width: pt(121), height: pt(58) },
  buttonText: { fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  arrow: {
    position: 'absolute',
    right: pt(190),
    bottom: pt(-30),
    borderTopWidth: pt(37),
    borderTopColor: COLORS.black2,
    borderLeftWidth: pt(20),
    borderRightWidth: pt(20),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
})
