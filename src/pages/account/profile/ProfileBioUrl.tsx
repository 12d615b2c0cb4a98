import { useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { setting } from '@/core/setting'
import { errorMessage, setAlias, setAliasLegal, setErrorText } from '@/store/account'
import { useAppSelector, useAppStore } from '@/store/rootStore'
import { AccountEditPage } from './AccountEditPage'
import { AccountField } from './AccountField'

/** Chooses the name in the address of the creator's page. */
export function ProfileBioUrl() {
  const { dispatch, getState } = useAppStore()
  const { alias, errorText } = useAppSelector(state => state.account)

  useEffect(() => {
    const reset = () => {
      dispatch(setAlias(getState().userInfo.userInfoData.data?.alias ?? ''))
      dispatch(setAliasLegal(false))
      dispatch(setErrorText(''))
    }
    reset()
    return reset
  }, [dispatch, getState])

  const change = (text: string) => {
    dispatch(setAlias(text))
    const user = getState().userInfo.userInfoData.data
    if (!text || !user?.isUpdateUserName) {
      dispatch(setAliasLegal(false))
      return
    }
    const error = checkBioUrl(text, user.name)
    dispatch(setErrorText(error))
    dispatch(setAliasLegal(error === ''))
  }

  return (
    <AccountEditPage>
      <Text style={styles.note}>*You can set your customized URL only once.</Text>
      <AccountField
        accessibilityLabel="My Bio URL"
        left={
          <View style={styles.prefix}>
            <Text numberOfLines={1} ellipsizeMode="head" style={styles.prefixText}>
              {setting('SHARE_URL')}/
            </Text>
          </View>
        }
        value={alias}
        onChangeText={change}
        error={errorText}
      />
    </AccountEditPage>
  )
}

/** What is wrong with a new address, given the one that the account got with its user name. */
function checkBioUrl(text: string, userName: string) {
  if (text === userName) return errorMessage.bioUrlIdentical
  if (text.length > 64) return errorMessage.bioUrlOffSize
  return /^[a-z\d-]{5,}$/i.test(text) ? '' : errorMessage.bioUrlPattern
}

const styles = StyleSheet.create({
  note: {
    ...FONTS.SFProText400,
    width: pt(686),
    marginBottom: pt(24),
    fontSize: pt(24),
    lineHeight: pt(32),
    color: COLORS.gray14,
  },
  // A long address loses its start, not what the new name follows.
  prefix: { maxWidth: '60%', flexDirection: 'row', justifyContent: 'flex-end', overflow: 'hidden' },
  prefixText: { ...FONTS.SFProText400, flexShrink: 0, maxWidth: 1000, fontSize: pt(28), color: COLORS.gray14 },
})
