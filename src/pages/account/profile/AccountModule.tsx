import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { openAppStore, openLink } from '@/core/openLink'
import { setting } from '@/core/setting'
import { trackClick } from '@/core/tracking/track'
import { VERSION } from '@/core/version'
import { documentUrl } from '@/pages/account/documentUrl'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { AccountRow } from './AccountRow'
import { DeleteAccountSheet } from './DeleteAccountSheet'
import { useVersionEvent } from './useVersionEvent'

/** Terms, feedback, version, and the way out for good. */
export function AccountModule() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const isUpdate = useAppSelector(state => state.version.isUpdate)
  const versionEvent = useVersionEvent()
  const [isDeleting, setIsDeleting] = useState(false)

  const viewTerms = () => {
    trackClick(dispatch, { eventName: 'psn_user_terms_click', spmCurr: 'vavorudi.psn.user_term' })
    navigation.navigate('PreviewPdf', { url: documentUrl('accountTerms') })
  }

  const gotoEmail = () => {
    trackClick(dispatch, { eventName: 'feedback_click', spmCurr: 'vavorudi.psn.feedback' })
    void openLink(`mailto:${setting('SUPPORT_EMAIL')}`)
  }

  const gotoUpdate = () => {
    trackClick(dispatch, versionEvent('click'))
    void openAppStore()
  }

  const askToDelete = () => {
    trackClick(dispatch, { eventName: 'delete_account_click', spmCurr: 'vavorudi.psn.del_acct' })
    setIsDeleting(true)
  }

  return (
    <>
      <AccountRow label="Terms of use" onPress={viewTerms} />
      <AccountRow label="Send feedback" onPress={gotoEmail} />
      <AccountRow label="Version" onPress={gotoUpdate}>
        <Text style={styles.version}>{VERSION}</Text>
        {isUpdate && (
          <View style={styles.badge}>
            <Text style={styles.update}>Update</Text>
          </View>
        )}
      </AccountRow>
      <AccountRow label="Delete Account" labelColor={COLORS.red} onPress={askToDelete} />
      <DeleteAccountSheet isOpen={isDeleting} onClose={() => setIsDeleting(false)} />
    </>
  )
}

const styles = StyleSheet.create({
  version: { ...FONTS.SFProText400, marginRight: pt(32), fontSize: pt(28), color: COLORS.weightBlack },
  badge: {
    width: pt(107),
    height: pt(48),
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: pt(-16),
    marginRight: pt(32),
    borderRadius: pt(8),
    backgroundColor: COLORS.weightBlack,
  },
  update: { ...FONTS.SFProText500, fontSize: pt(24), color: COLORS.white },
})
