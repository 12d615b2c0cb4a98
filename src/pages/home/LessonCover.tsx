import { useNavigation } from '@react-navigation/native'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import type { Id } from '@/types/common'

interface LessonCoverProps {
  id: Id
  address?: string
  /** In its list, from 1. */
  position: number
  /** What a press is counted as. */
  eventName: string
  spmCurr: string
  /** Its size. */
  style: StyleProp<ViewStyle>
}

/** A lesson's picture, which opens the lesson. */
export function LessonCover({ id, address, position, eventName, spmCurr, style }: LessonCoverProps) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const openLesson = () => {
    trackClick(dispatch, {
      eventName,
      spmCurr: `${spmCurr}.${position}`,
      eventData: { bootcamp_id: id, pos: position },
    })
    navigation.navigate('BootcampDetail', { id })
  }

  return (
    <DefaultButton
      onPress={openLesson}
      activeOpacity={0.8}
      accessibilityLabel={`Lesson ${position}`}
      style={[styles.cover, style]}
    >
      <Image
        source={{ uri: address }}
        resizeMode="cover"
        priority={position > 1 ? 'low' : 'high'}
        style={StyleSheet.absoluteFill}
      />
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  cover: { borderRadius: pt(12), overflow: 'hidden', backgroundColor: COLORS.gray8 },
})
