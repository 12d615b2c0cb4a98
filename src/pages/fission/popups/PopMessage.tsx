// No screen shows this.

import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { showActivityPop } from '@/actions/fission/activityPop'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS, SIZES } from '@/core/look/styles'
import { MarkedWords } from '@/pages/fission/tasks/MarkedWords'
import { openPage } from '@/pages/home/openPage'
import { setClickFromStatus } from '@/store/activityPop'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { QUESTIONS_STATUS } from '@/types/referralCodes'
import type { RootNavigation } from '@/types/routes'

/** A creator who has just opened Home looks at the page first. */
const PATIENCE = 1000

/** A present at the edge of Home that leads to the activity, and above it what is new there. */
export function PopMessage({ currentScrollStatus }: { currentScrollStatus: boolean }) {
  const isWanted = useAppSelector(
    ({ activityPop, userInfo }) => activityPop.currentActivityStatus && isSignedIn(userInfo.loginStatus),
  )
  return isWanted && <Gift isFolded={currentScrollStatus} />
}

function Gift({ isFolded }: { isFolded: boolean }) {
  const root = useNavigation().getParent<RootNavigation>()
  const dispatch = useAppDispatch()
  const { imageURL, imageFoldUrl, directURL } = useAppSelector(state => state.activityPop.giftPicStatus)
  const owesAnswer = useAppSelector(
    ({ activityPop }) => activityPop.getCurrentQuestionSatus === QUESTIONS_STATUS.UNDONE && !activityPop.activityMaster,
  )

  const open = () => {
    if (owesAnswer) void dispatch(showActivityPop('completeSignUp'))
    else openPage(root, directURL)
    dispatch(setClickFromStatus(true))
  }

  return (
    <View style={styles.place}>
      {!isFolded && <Message />}
      <DefaultButton
        accessibilityLabel="Reward program"
        onPress={open}
        style={[styles.gift, isFolded && styles.folded]}
      >
        {imageURL !== '' && <Image source={{ uri: isFolded ? imageFoldUrl : imageURL }} style={styles.picture} />}
      </DefaultButton>
    </View>
  )
}

function Message() {
  const message = useAppSelector(({ activityPop }) =>
    activityPop.showActivityPopVisible ? undefined : activityPop.popDetailGroup.msg,
  )
  const [isTime, setIsTime] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsTime(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [])

  if (!isTime || message === undefined) return null
  return (
    <View accessibilityLiveRegion="polite" style={styles.bubble}>
      <MarkedWords text={message} style={styles.text} boldStyle={FONTS.SFProText600} />
      <View style={styles.point} />
    </View>
  )
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: '70%',
    right: pt(26),
    zIndex: 100,
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
  bubble: {
    position: 'absolute',
    bottom: pt(140),
    right: 0,
    maxWidth: pt(500),
    paddingHorizontal: pt(20),
    paddingVertical: pt(16),
    borderRadius: pt(8),
    backgroundColor: COLORS.weightBlack,
  },
  point: {
    position: 'absolute',
    bottom: pt(-12),
    right: pt(38),
    borderTopWidth: pt(14),
    borderLeftWidth: pt(12),
    borderRightWidth: pt(12),
    borderColor: 'transparent',
    borderTopColor: COLORS.weightBlack,
  },
  text: { ...FONTS.SFProText300, fontSize: SIZES.fontSize22, lineHeight: pt(36), color: COLORS.white },
  gift: { width: pt(135), height: pt(120) },
  folded: { transform: [{ translateX: pt(71) }] },
  picture: { width: '100%', height: '100%' },
})
