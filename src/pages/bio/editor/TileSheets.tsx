import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { type ReactNode, useCallback, useEffectEvent, useMemo, useState } from 'react'
import { isUnpublished } from '@/pages/bio/isUnpublished'
import {
  PRODUCT_EDIT_TYPE,
  PRODUCT_FROM_POSITION,
  SEARCH_POSITION,
  setCurrentGoBackActionSheet,
  setCurrentProductEditType,
  setCurrentProductFromPosition,
  setCurrentSearchPosition,
} from '@/store/editorPosition'
import { setCurrentEditPost } from '@/store/post'
import { setCurrentEditProduct } from '@/store/product'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { askToDelete, ManagedEntry } from './ManagedEntry'
import { ProductSheet, type ProductSheetState } from './ProductSheet'
import { type TileActions, TileActionsContext } from './TileActions'
import { trackAddingProducts, trackManaging } from './tileEvents'

/** Around the shop: opens what a creator can do with its tiles. */
export function TileSheets({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const inCollection = useAppSelector(state => state.collections.changeClickCollection)
  const wasLookingForProducts = useAppSelector(state => state.editorPosition.currentGoBackActionSheet !== null)
  const [products, setProducts] = useState<ProductSheetState>({ isOpen: false, shows: 'products' })
  const [isManaging, setManaging] = useState(false)

  const actions = useMemo<TileActions>(
    () => ({
      inCollection,
      open(item, index) {
        dispatch(setCurrentEditPost({ item, index }))
        if (item.type === 'Post') return setProducts({ isOpen: true, shows: 'products' })
        dispatch(setCurrentProductEditType(PRODUCT_EDIT_TYPE.FOR_EDIT))
        dispatch(setCurrentProductFromPosition(PRODUCT_FROM_POSITION.MASONARY))
        dispatch(setCurrentEditProduct({ data: item.data }))
        navigation.navigate('ProductEdit')
      },
      manage(item, index) {
        dispatch(trackManaging(item, index))
        dispatch(setCurrentEditPost({ item, index }))
        if (isUnpublished(item) && !inCollection) askToDelete(dispatch)
        else setManaging(true)
      },
      addProducts(item, index) {
        dispatch(trackAddingProducts(item, index))
        dispatch(setCurrentEditPost({ item, index }))
        dispatch(setCurrentSearchPosition(SEARCH_POSITION.ADD_PRODUCT_TO_POST))
        setProducts({ isOpen: true, shows: 'places' })
      },
    }),
    [inCollection, dispatch, navigation],
  )

  const comeBack = useEffectEvent(() => {
    if (!wasLookingForProducts) return
    dispatch(setCurrentGoBackActionSheet(null))
    setProducts(now => ({ ...now, isOpen: true, shows: 'places' }))
  })
  useFocusEffect(useCallback(() => comeBack(), []))

  return (
    <TileActionsContext value={actions}>
      {children}
      <ProductSheet state={products} onChange={setProducts} />
      <ManagedEntry isOpen={isManaging} onClose={() => setManaging(false)} />
    </TileActionsContext>
  )
}
