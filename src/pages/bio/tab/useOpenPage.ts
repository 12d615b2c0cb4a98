import { useNavigation } from '@react-navigation/native'
import { getMyTemplateDetail } from '@/actions/bio/editor'
import { setSkeletonModuleType } from '@/store/editor'
import { useAppDispatch } from '@/store/rootStore'
import type { BioTemplate } from '@/types/template'

/** Opens one of the creator's pages in the editor, which waits there for the page to load. */
export function useOpenPage() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()

  return ({ id, parentId }: BioTemplate) => {
    dispatch(setSkeletonModuleType(parentId ?? ''))
    void dispatch(getMyTemplateDetail({ id }))
    navigation.navigate('BioEdit', { id, useStoreData: false })
  }
}
