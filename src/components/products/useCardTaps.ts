import { StackActions, useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import { addOneProductToMasnory } from '@/actions/product/addProducts'
import { openProduct } from '@/actions/store/recommend'
import { useSignInFirst } from '@/components/screens/useSignInFirst'
import type { OpenedProduct } from '@/store/kelpaStore'
import { type AppDispatch, type RootState, useAppDispatch } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { Product } from '@/types/product'
import type { CardTaps } from './ProductCard'

type Tap = 'open' | 'heart' | 'add'

type Heart = (dispatch: AppDispatch, getState: () => RootState, extra: undefined) => unknown

interface Place {
  /** Where the list stands, which the product's page is told. */
  from: OpenedProduct['from']
  /** What its hearts do, such as `favoritesForSearchList`. */
  heart: (tapped: { item: Product; index: number }) => Heart
  /** Told of each tap that does something; must stay the same function. */
  report?: (tap: Tap, product: Product, index: number) => void
}

/** What taps on a list's cards do. Guests sign in first; the product whose heart they tapped is saved after that. */
export function useCardTaps({ from, heart, report }: Place): CardTaps {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const signInAndSave = useSignInFirst((item: Product, index: number) => void dispatch(heart({ item, index })))

  return useMemo(() => {
    const hasAccount = () =>
      dispatch((_: AppDispatch, getState: () => RootState) => isSignedIn(getState().userInfo.loginStatus))

    return {
      onOpen(item, index) {
        if (!navigation.isFocused()) return // tapped twice
        report?.('open', item, index)
        const key = dispatch(openProduct({ item, index, from }))
        navigation.dispatch(StackActions.push('ProductDetail', { key, from }))
      },
      onHeart(item, index) {
        if (hasAccount()) {
          report?.('heart', item, index)
          dispatch(heart({ item, index }))
        } else signInAndSave(item, index)
      },
      onAdd(item, index) {
        if (hasAccount()) {
          report?.('add', item, index)
          void dispatch(addOneProductToMasnory({ item }))
        } else navigation.navigate('SignIn')
      },
    }
  }, [dispatch, navigation, signInAndSave, from, heart, report])
}
