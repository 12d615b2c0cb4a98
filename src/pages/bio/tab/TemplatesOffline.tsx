import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'

/** In place of pages that could not be loaded. Whoever comes back to it has them asked for again. */
export function TemplatesOffline({ reload }: { reload: () => void }) {
  const navigation = useNavigation()
  const tryAgain = useEffectEvent(reload)
  useEffect(() => navigation.addListener('focus', () => tryAgain()), [navigation])
  return <OfflinePage desc={OFFLINEDESC.SAVEERROR} descStyle={styles.text} reload={reload} />
}

const styles = StyleSheet.create({
  text: { width: pt(560), letterSpacing: pt(-1) },
})
