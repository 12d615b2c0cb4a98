import Plus from 'lucide-react-native/icons/plus'
import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { PlatformIcon } from '@/components/pictures/PlatformIcon'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import type { TemplateNode } from '@/types/template'
import { getSoicalData } from '@/utils/template/blockAccessors'
import type { BlockProps } from './blockProps'
import { pageInk } from './pageInk'
import { usePageClick } from './usePageClick'

/** The row of the page's social accounts; in the editor also the place to add one. */
export function Socials({ moduleName, element }: BlockProps) {
  const inPreview = useEditorPreview()
  const click = usePageClick()
  const accounts: TemplateNode[] = getSoicalData(moduleName, element).iconGroup?.props?.children ?? []
  const place = [styles.place, { borderColor: pageInk(moduleName, element, 'profile').line }]

  const press = (position: number) => click('edit_social_area', `social_area.${position}`, { pos: position })
  const add = () => press(accounts.length + 1)

  if (accounts.length === 0) {
    return inPreview ? null : (
      <View style={[styles.row, moduleName === 'module6' && styles.right]}>
        <DefaultButton accessibilityLabel="Add social accounts" onPress={add} style={styles.places}>
          {PLACES.map(number => (
            <View key={number} style={place} />
          ))}
        </DefaultButton>
      </View>
    )
  }

  return (
    <View style={[styles.row, moduleName === 'module6' && styles.right]}>
      {accounts.map(({ _vid, props }, index) =>
        props?.url ? (
          <DefaultButton
            key={_vid ?? index}
            accessibilityLabel={props.icon}
            disabled={inPreview}
            onPress={() => press(index + 1)}
          >
            <PlatformIcon
              name={props.icon}
              size={pt(42)}
              color={props.iconColorStyle === 'Custom' ? props.iconColor : undefined}
            />
          </DefaultButton>
        ) : null,
      )}
      {!inPreview && (
        <IconButton
          accessibilityLabel="Add a social account"
          type="image"
          source={Plus}
          onPress={add}
          style={place}
          size={pt(26)}
        />
      )}
    </View>
  )
}

/** A page has room for eight accounts. */
const PLACES = [...'12345678']

const styles = StyleSheet.create({
  row: {
    width: '100%',
    paddingHorizontal: pt(24),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(30),
  },
  right: { justifyContent: 'flex-end' },
  places: { width: pt(560), flexDirection: 'row', justifyContent: 'space-evenly' },
  place: {
    width: pt(42),
    height: pt(42),
    borderRadius: pt(21),
    borderWidth: 1,
    borderStyle: 'dashed',
    backgroundColor: COLORS.white,
  },
})
