import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CInput } from '@/components/fields/CInput'
import type { IconProps } from '@/components/pictures/Icon'
import { showErrorNotificationFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'

type CInputProps = ComponentProps<typeof CInput>

interface EntryFieldProps
  extends Pick<
    CInputProps,
    'title' | 'value' | 'placeholder' | 'keyboardType' | 'maxLength' | 'multiline' | 'numberOfLines'
  > {
  source?: IconProps['source']
  /** What is wrong with a text; a half-typed one is judged more mildly than one that is handed in. */
  findFault?: (text: string, isHandedIn: boolean) => string
  onSubmit: (text: string) => void
}

/** Addresses and user names are no words. */
const AS_TYPED = { autoCapitalize: 'none', autoCorrect: false } as const

/** Takes the place of all else in a sheet while one text is written. */
export function EntryField({ source, findFault = () => '', onSubmit, ...field }: EntryFieldProps) {
  const [fault, setFault] = useState('')
  return (
    <View style={styles.box}>
      <CInput
        {...field}
        {...(field.keyboardType === 'email-address' && AS_TYPED)}
        autoFocus
        hasImgLeft={source !== undefined}
        leftImgIcon={{ type: 'image', source }}
        errTips={fault}
        onChangeText={text => setFault(findFault(text, false))}
        onSubmit={text => {
          const found = findFault(text, true)
          setFault(found)
          if (found) showErrorNotificationFeedback()
          else onSubmit(text)
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: pt(32) },
})
