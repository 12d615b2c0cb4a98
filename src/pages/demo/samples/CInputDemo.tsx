// No screen shows this.

import { useState } from 'react'
import { CInput } from '@/components/fields/CInput'
import { CActionSheet } from '@/components/overlays/CActionSheet'

/** Two fields for one text, the first of them in a sheet. */
export function CInputDemo() {
  const [text, setText] = useState('')
  const field = {
    value: text,
    onChangeText: setText,
    placeholder: 'write something',
    multiline: true,
    numberOfLines: 3,
  }
  return (
    <>
      <CActionSheet
        id="keyboardSheet"
        accessibilityLabel="show"
        sheetStyle={{ height: 400 }}
        showModeRender={<CInput title="show" {...field} />}
      />
      <CInput title="multiline show" {...field} />
    </>
  )
}
