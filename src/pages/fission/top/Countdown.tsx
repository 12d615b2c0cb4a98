import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { getRuntimeActivityStatus } from '@/actions/fission/fission'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

const SECOND = 1000

/** The time until the next campaign. Once it is over, the screen asks again how things stand. */
export function Countdown() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const countdown = useAppSelector(state => state.fission.countdown)
  const [start] = useState(countdown)
  const [left, setLeft] = useState<number>()

  useFocusEffect(
    useCallback(() => {
      if (countdown < 0) navigation.goBack()
    }, [countdown, navigation]),
  )

  useEffect(() => {
    if (!start) return
    // Timers stand still while the phone sleeps; the clock doesn't.
    const end = Date.now() + start * SECOND
    const timer = setInterval(() => {
      const seconds = Math.round((end - Date.now()) / SECOND)
      if (seconds < 0) void dispatch(getRuntimeActivityStatus())
      if (seconds < -1) clearInterval(timer)
      setLeft(Math.max(seconds, 0))
    }, SECOND)
    return () => clearInterval(timer)
  }, [start, dispatch])

  if (left === undefined) return null
  return (
    <View style={styles.body}>
      <Text accessibilityRole="header" style={styles.title}>
        NEXT EVENT STARTS IN
      </Text>
      <View role="timer" style={styles.time}>
        <Part value={Math.floor(left / 3600)} label="HOUR" />
        <Text style={styles.digits}>:</Text>
        <Part value={Math.floor(left / 60) % 60} label="MIN" />
        <Text style={styles.digits}>:</Text>
        <Part value={left % 60} label="SEC" />
      </View>
      <Text style={styles.note}>
        Unclaimed rewards from the previous event can also be claimed during the next event.
      </Text>
    </View>
  )
}

const Part = ({ value, label }: { value: number; label: string }) => (
  <View style={styles.part}>
    <Text style={styles.digits}>{String(value).padStart(2, '0')}</Text>
    <Text style={styles.label}>{label}</Text>
  </View>
)

const styles = StyleSheet.create({
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: pt(48) },
  title: { ...FONTS.SFProText600, fontSize: pt(32), lineHeight: pt(40), color: COLORS.weightBlack },
  time: { flexDirection: 'row', justifyContent: 'space-between', minWidth: pt(484), marginVertical: pt(40) },
  part: { alignItems: 'center' },
  digits: {
    ...FONTS.SFProText700,
    fontSize: pt(80),
    lineHeight: pt(96),
    fontVariant: ['tabular-nums'],
    color: COLORS.weightBlack,
  },
  label: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(34), color: COLORS.gray14 },
  note: {
    ...FONTS.SFProText300,
    width: pt(552),
    fontSize: pt(26),
    lineHeight: pt(38),
    textAlign: 'center',
    color: COLORS.gray14,
  },
})
