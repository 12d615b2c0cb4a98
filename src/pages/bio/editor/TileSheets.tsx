import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useMemo } from 'react'
import {
  PRODUCT_EDIT_TYPE,
  PRODUCT_FROM_POSITION,
  setCurrentProductEditType,
  setCurrentProductFromPosition,
} from '@/store/editorPosition'
import { setCurrentEditPost } from '@/store/post'
import { setCurrentEditProduct } from '@/store/product'
import { useAppDispatch } from '@/store/rootStore'
import { type TileActions, TileActionsContext } from './TileActions'

/** Opens what a creator can do with the tiles of the shop that it holds. */
export function TileSheets({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()

  const actions = useMemo<TileActions>(
    () => ({
      open(entry, index) {
        dispatch(setCurrentEditPost({ item: entry, index }))
        if (entry.type === 'Post') return
        dispatch(setCurrentProductEditType(PRODUCT_EDIT_TYPE.FOR_EDIT))
        dispatch(setCurrentProductFromPosition(PRODUCT_FROM_POSITION.MASONARY))
        dispatch(setCurrentEditProduct({ data: entry.data }))
        navigation.navigate('ProductEdit')
      },
      manage(entry, index) {
        dispatch(setCurrentEditPost({ item: entry, index }))
      },
      addProducts(entry, index) {
        dispatch(setCurrentEditPost({ item: entry, index }))
      },
    }),
    [dispatch, navigation],
  )

  return <TileActionsContext.Provider value={actions}>{children}</TileActionsContext.Provider>
}
