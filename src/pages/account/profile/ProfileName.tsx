import { useEffect, useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { errorMessage, setFirstName, setFirstNameLegal, setFirstUpdateName } from '@/store/account'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { AccountEditPage } from './AccountEditPage'
import { AccountField } from './AccountField'

const LONGEST = 25

/** Changes the creator's name. */
export function ProfileName() {
  const dispatch = useAppDispatch()
  const [current] = useState(useAppSelector(state => state.userInfo.userInfoData.data?.firstName ?? ''))
  const [name, setName] = useState(current)
  const [error, setError] = useState('')

  useEffect(() => {
    dispatch(setFirstName(current))
    dispatch(setFirstNameLegal(false))
    dispatch(setFirstUpdateName(current === ''))
  }, [current, dispatch])

  const change = (text: string) => {
    setName(text)
    setError(text === current ? errorMessage.nameIdentical : '')
    dispatch(setFirstName(text))
    dispatch(setFirstNameLegal(text !== current && text !== ''))
  }

  return (
    <AccountEditPage>
      <Text aria-label={`${name.length} out of ${LONGEST} max characters`} style={styles.counter}>
        {name.length} / {LONGEST}
      </Text>
      <AccountField
        accessibilityLabel="Name"
        placeholder="Enter Name"
        autoCapitalize="words"
        autoComplete="given-name"
        maxLength={LONGEST}
        value={name}
        onChangeText={change}
        error={error}
      />
    </AccountEditPage>
  )
}

const styles = StyleSheet.create({
  counter: {
    ...FONTS.SFProText400,
    width: pt(686),
    marginBottom: pt(12),
    textAlign: 'right',
    fontSize: pt(24),
    lineHeight: pt(32),
    color: COLORS.gray14,
  },
})
