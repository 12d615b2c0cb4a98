import { useRef, useState } from 'react'
import { LayoutAnimation, StyleSheet, View } from 'react-native'
import { ColorPicker } from '@/components/fields/ColorPicker'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { formFooter, overviewFooter } from '@/components/overlays/sheetFooter'
import { pt } from '@/core/look/pt'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { editedPage } from '@/store/editor'
import { useAppSelector } from '@/store/rootStore'
import { hexToHsv, hsvToHex } from '@/utils/hsv'
import { COLOR_TARGETS, type ColorTarget, type ColorTargetName } from './colorTargets'
import { type Place, StyleTabs } from './StyleTabs'
import { useTryOn } from './TryOn'

const glide = () => LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)

interface GeneralStyleSheetProps {
  id: string
  showSheet: boolean
  onClose: () => void
  /** Opens on the pictures of the page instead of the themes. */
  startsWithPictures?: boolean
}

/** Restyles the page: by themes, or each part by itself. */
export function GeneralStyleSheet({ id, showSheet, onClose, startsWithPictures = false }: GeneralStyleSheetProps) {
  const page = useAppSelector(editedPage)
  const { editPage } = usePageEdits()
  const tryOn = useTryOn()
  const [openings, setOpenings] = useState(0)
  const [place, setPlace] = useState<Place>({ tab: 0, row: 0 })
  const [mixing, setMixing] = useState<{ target: ColorTarget; start: string }>()
  /** The picker's: where nothing else is known, it goes on from there. */
  const color = useRef('#FFFFFF')

  const mixColor = (name: ColorTargetName) => {
    const target: ColorTarget = COLOR_TARGETS[name]
    const stored = hexToHsv(page && target.read(page.parentId, page.templateOptions ?? []))
    if (stored) color.current = hsvToHex(stored)
    glide()
    setMixing({ target, start: color.current })
  }
  const leaveColor = () => {
    setMixing(undefined)
    tryOn()
  }
  const goBack = () => {
    glide()
    leaveColor()
  }
  const submitColor = () => {
    if (mixing) editPage(mixing.target.write(color.current))
    goBack()
  }
  const startAnew = () => {
    setOpenings(openings + 1)
    setPlace({ tab: startsWithPictures ? 1 : 0, row: 0 })
    leaveColor()
  }

  return (
    <CActionSheet
      id={id}
      showSheet={showSheet}
      onBeforeShow={startAnew}
      onClose={() => {
        leaveColor()
        onClose()
      }}
      gestureEnabled={false}
      showFooter
      footerOpt={
        mixing ? formFooter('Edit Color', goBack, submitColor, 'Submit') : overviewFooter('Appearance', onClose)
      }
      showModeRender={
        mixing ? (
          <View style={styles.color}>
            <ColorPicker
              color={mixing.start}
              onChange={picked => {
                color.current = picked
                tryOn(mixing.target.write(picked))
              }}
            />
          </View>
        ) : (
          page && (
            <StyleTabs key={openings} page={page} place={place} onMove={setPlace} onColor={mixColor} tryOn={tryOn} />
          )
        )
      }
    />
  )
}

const styles = StyleSheet.create({
  color: { minHeight: pt(600) },
})
