import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { lastDays } from '@/actions/data/lastDays'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Flex } from '@/components/Flex'
import { DateRange } from '@/components/fields/DateRange'
import { ChoiceSheet } from '@/components/overlays/ChoiceSheet'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { type Period, setRange } from '@/store/data'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { signUpTime } from '@/store/userInfo'
import { daysAgo, metricsDate, momentOn } from '@/utils/metricsDay'

const PERIODS = [
  { value: '7', label: 'Recent 7 days' },
  { value: '30', label: 'Recent 30 days' },
  { value: 'custom', label: 'Custom' },
] as const

/** The days that the figures cover. */
export function DateBar() {
  const dispatch = useAppDispatch()
  const { beginDate, endDate, period } = useAppSelector(state => state.data)
  const signUp = useAppSelector(signUpTime)
  const [isOpen, setOpen] = useState(false)

  const choose = (period: Period) =>
    dispatch(setRange({ period, ...(period !== 'custom' && lastDays(Number(period), signUp)) }))

  return (
    <Flex style={styles.bar}>
      <DefaultButton hitSlop={{ top: 12, bottom: 12 }} onPress={() => setOpen(true)}>
        <Flex style={styles.period}>
          <Text style={styles.label}>{PERIODS.find(({ value }) => value === period)?.label}</Text>
          <Vector icon={ChevronDown} size={pt(28)} color={COLORS.weightBlack} />
        </Flex>
      </DefaultButton>
      {period === 'custom' && (
        <DateRange
          // Whoever signed up today has no days yet: their start lies behind their end.
          start={metricsDate(Math.min(beginDate, endDate))}
          end={metricsDate(endDate)}
          earliest={metricsDate(signUp)}
          latest={() => metricsDate(daysAgo(1))}
          onChange={(start, end) => dispatch(setRange({ beginDate: momentOn(start), endDate: momentOn(end) }))}
        />
      )}
      <ChoiceSheet
        id="SortByDay"
        isOpen={isOpen}
        title="CHOOSE A TIME PERIOD"
        choices={PERIODS}
        chosen={period}
        onChoose={({ value }) => choose(value)}
        onClose={() => setOpen(false)}
      />
    </Flex>
  )
}

const styles = StyleSheet.create({
  bar: { height: pt(82), paddingHorizontal: pt(32), justifyContent: 'space-between' },
  period: { gap: pt(6) },
  label: { ...FONTS.SFProText600, fontSize: pt(26), lineHeight: pt(36), color: COLORS.weightBlack },
})
