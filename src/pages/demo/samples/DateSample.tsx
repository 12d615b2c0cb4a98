import { useState } from 'react'
import { TextButton } from '@/components/buttons/TextButton'
import { DatePickerModal } from '@/components/fields/DatePickerModal'
import { pt } from '@/core/look/pt'

const MODES = { 'Show Date Picker': 'date', 'Show Time Picker': 'time', 'Show DateTime Picker': 'datetime' } as const

export function DateSample() {
  const [mode, setMode] = useState<(typeof MODES)[keyof typeof MODES]>()
  const close = () => setMode(undefined)
  return (
    <>
      {Object.entries(MODES).map(([title, wanted]) => (
        <TextButton
          key={wanted}
          title={title}
          size="small"
          color="light"
          style={{ width: pt(332) }}
          onPress={() => setMode(wanted)}
        />
      ))}
      <DatePickerModal
        isVisible={mode !== undefined}
        mode={mode ?? 'date'}
        date={new Date()}
        onConfirm={close}
        onCancel={close}
      />
    </>
  )
}
