import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/overlays/Dialog'
import { DialogButtons } from '@/components/overlays/DialogButtons'
import { pt } from '@/core/look/pt'
import { pickDate } from '@/platform/input/pickDate'
import type { DateChoice } from '@/platform/input/pickDate.types'
import { DateField } from '@/platform/views/DateField'

interface DatePickerModalProps extends DateChoice {
  isVisible: boolean
  /** Gets a date within the bounds. */
  onConfirm: (date: Date) => void
  onCancel: () => void
}

/** Asks for a date, or for a date and time, in the platform's own way. */
export function DatePickerModal({ isVisible, onConfirm, onCancel, ...choice }: DatePickerModalProps) {
  const confirm = (date: Date) => onConfirm(withinBounds(date, choice))

  const askSystem = useEffectEvent(async () => {
    const date = await pickDate?.(choice)
    if (date) confirm(date)
    else onCancel()
  })
  useEffect(() => {
    if (isVisible && pickDate) void askSystem()
  }, [isVisible])

  if (pickDate) return null
  return (
    <Dialog visible={isVisible} accessibilityLabel="Date" level="alert" onTouchOutside={onCancel} style={styles.box}>
      <Choosing {...choice} onConfirm={confirm} onCancel={onCancel} />
    </Dialog>
  )
}

/** What is chosen counts once it is confirmed. */
function Choosing({ onConfirm, onCancel, ...choice }: Omit<DatePickerModalProps, 'isVisible'>) {
  const [date, setDate] = useState(choice.date)
  return (
    <>
      <View style={styles.field}>
        <DateField {...choice} date={date} onChange={setDate} />
      </View>
      <DialogButtons
        btns={[
          { text: 'Cancel', onPress: onCancel },
          { text: 'OK', positive: true, onPress: () => onConfirm(date) },
        ]}
      />
    </>
  )
}

function withinBounds(date: Date, { minimumDate, maximumDate }: DateChoice) {
  if (minimumDate && date < minimumDate) return minimumDate
  if (maximumDate && date > maximumDate) return maximumDate
  return date
}

const styles = StyleSheet.create({
  box: { width: pt(680) },
  field: { padding: pt(32) },
})
