import { ScrollView } from 'react-native'
import { toggleAttribute } from '@/store/filterIndex'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { OptionRow } from './OptionRow'

/** The values of one attribute, such as all colours. */
export function AttributePane({ attribute }: { attribute: string }) {
  const dispatch = useAppDispatch()
  const isThis = ({ key }: { key: string }) => key === attribute
  const values = useAppSelector(state => state.filterAttribute.AttributeList.find(isThis)?.values)
  const chosen = useAppSelector(state => state.filterIndex.searchIndexParams.attributes.find(isThis)?.values)
  return (
    <ScrollView key={attribute}>
      {values?.map(value => (
        <OptionRow
          key={value}
          title={value}
          checked={chosen?.includes(value) ?? false}
          onPress={() => dispatch(toggleAttribute({ key: attribute, value }))}
        />
      ))}
    </ScrollView>
  )
}
