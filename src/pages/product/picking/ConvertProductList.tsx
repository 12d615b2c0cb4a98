import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { Text, View } from 'react-native'
import { SearchEmpty } from '@/components/products/SearchEmpty'
import { useOwnRows } from '@/components/products/useOwnRows'
import { useAppSelector } from '@/store/rootStore'
import { PickPage } from './PickPage'
import { PickRows, pickTitle } from './PickRows'

const TITLES = ['Affiliate Product', 'Recommendations']

/** The product of a converted link and what is recommended beside it, to pick from. */
export function ConvertProductList() {
  const count = useAppSelector(state => state.product.productList.data?.length ?? 0)
  const [openTip, setOpenTip] = useState<number>()
  useOwnRows('BioConvertProductList', useNavigation().goBack)
  return (
    <PickPage list="BioConvertProductList">
      {count > 0 && (
        <PickRows
          list="BioConvertProductList"
          titles={TITLES}
          openTip={openTip}
          setOpenTip={setOpenTip}
          footer={count === 1 ? <NoRecommendations /> : undefined}
        />
      )}
    </PickPage>
  )
}

function NoRecommendations() {
  const isAllAdded = useAppSelector(state => state.product.productList.allAddedToPost)
  return (
    <View>
      <Text style={pickTitle}>{TITLES[1]}</Text>
      <SearchEmpty emtyAddredss="Convert" done={isAllAdded} />
    </View>
  )
}
