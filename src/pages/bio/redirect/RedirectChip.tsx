import { useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { followRedirect } from '@/actions/bio/redirect'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { REDIRECT_STATUS } from '@/utils/redirectStatus'
import { LinkRedirectSheets } from './LinkRedirectSheets'

const LOOKS = {
  [REDIRECT_STATUS.DEFAULT]: { text: 'BIO Redirect', color: COLORS.weightBlack },
  [REDIRECT_STATUS.WAIT]: { text: 'Redirect Pending', color: '#FAB400' },
  [REDIRECT_STATUS.ASSERTING]: { text: 'Redirect ON', color: '#27AE60' },
}

const MINUTE = 60_000

/** Tells whether the page's visitors are sent elsewhere, and leads to where that is set. */
export function RedirectChip() {
  const { text, color } = LOOKS[useAppSelector(state => state.link.linkRedirectData?.status ?? REDIRECT_STATUS.DEFAULT)]
  const [isOpen, setIsOpen] = useState(false)
  const dispatch = useAppDispatch()

  useEffect(() => {
    if (isOpen) return // what she is changing in the form would go
    const timer = setInterval(() => dispatch(followRedirect), MINUTE)
    return () => clearInterval(timer)
  }, [dispatch, isOpen])

  return (
    <View style={styles.place}>
      <NoviceGuidance guidKey="REDIRECT_LINK" isHide={!isOpen} imgTop style={styles.bubble} imgstyle={styles.arrow}>
        <DefaultButton onPress={() => setIsOpen(true)} style={styles.chip}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Text numberOfLines={1} style={styles.text}>
            {text}
          </Text>
        </DefaultButton>
      </NoviceGuidance>
      <LinkRedirectSheets
        id="linkRedirectSheets"
        showSheet={isOpen}
        onClose={() => {
          setNewGuidData('REDIRECT_LINK')
          setIsOpen(false)
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  place: { zIndex: 1 },
  chip: {
    width: pt(247),
    height: pt(58),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(12),
    borderWidth: pt(1),
    borderRadius: pt(8),
    borderColor: '#E5E5E5',
    backgroundColor: COLORS.white,
  },
  dot: { width: pt(12), height: pt(12), borderRadius: pt(6) },
  text: { ...FONTS.SFProText400, fontSize: pt(24), color: COLORS.weightBlack },
  bubble: { width: pt(616), bottom: pt(-250), left: pt(-380) },
  arrow: { marginLeft: pt(545) },
})
