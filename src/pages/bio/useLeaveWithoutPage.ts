import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { openTab } from '@/core/openTab'
import { useAppSelector } from '@/store/rootStore'
import type { Id } from '@/types/common'

/**
 * A page may have been deleted on another device, and a link may ask for one that the creator doesn't have, or for any
 * while she has none: the BIO tab offers one. Tells whether it leads there.
 */
export function useLeaveWithoutPage(hasFailed: boolean, id?: Id) {
  const navigation = useNavigation()
  const isMissing = useAppSelector(
    ({ editor }) =>
      hasFailed && editor.myTemplateDataDone && !editor.myTemplateData.data?.some(page => !id || page.id === id),
  )
  useEffect(() => {
    if (isMissing) openTab(navigation, 'BIO')
  }, [isMissing, navigation])
  return isMissing
}
