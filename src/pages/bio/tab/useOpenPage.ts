import { useNavigation } from '@react-navigation/native'
import { setSkeletonModuleType } from '@/store/editor'
import { useAppDispatch } from '@/store/rootStore'
import type { BioTemplate } from '@/types/template'

/** Opens one of the creator's pages in the editor, which loads it. */
export function useOpenPage() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()

  return ({ id, parentId }: BioTemplate) => {
    dispatch(setSkeletonModuleType(parentId))
    navigation.navigate('BioEdit', { id, useStoreData: false })
  }
}
