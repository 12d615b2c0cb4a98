import Plus from 'lucide-react-native/icons/plus'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { usePageClick } from '@/core/tracking/usePageClick'
import { ScoialsActionSheet } from '@/pages/bio/socials/ScoialsActionSheet'
import { SocialIcon } from '@/pages/bio/socials/SocialIcon'
import type { TemplateNode } from '@/types/template'
import { getSoicalData } from '@/utils/template/blockAccessors'
import type { BlockProps } from './blockProps'
import { drawnFrom } from './drawnFrom'
import { lineInk } from './pageInk'

/** The row of the page's social accounts, and the sheet that a press opens. */
export const Socials = drawnFrom(
  function Socials(page: BlockProps) {
    const [isEditing, setIsEditing] = useState(false)
    const [edited, setEdited] = useState<TemplateNode>()

    const edit = (account?: TemplateNode) => {
      setEdited(account)
      setIsEditing(true)
    }
    return (
      <>
        <SocialIcons {...page} onPress={edit} />
        <ScoialsActionSheet
          id="SocailsFromModel7add"
          showSheet={isEditing}
          onClose={() => setIsEditing(false)}
          account={edited}
        />
      </>
    )
  },
  (style, tree) => [getSoicalData(style, tree).iconGroup, lineInk(style, tree, 'profile')],
)

interface SocialIconsProps extends BlockProps {
  /** With an account to change, or without one to add. */
  onPress: (account?: TemplateNode) => void
}

function SocialIcons({ moduleName, element, onPress }: SocialIconsProps) {
  const inPreview = useEditorPreview()
  const click = usePageClick()
  const accounts: TemplateNode[] = getSoicalData(moduleName, element).iconGroup?.props?.children ?? []
  const place = [styles.place, { borderColor: lineInk(moduleName, element, 'profile') }]

  const press = (position: number, account?: TemplateNode) => {
    click('edit_social_area', `social_area.${position}`, { pos: position })
    onPress(account)
  }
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
      {accounts.map((account, index) =>
        account.props?.url ? (
          <DefaultButton
            key={account._vid ?? index}
            accessibilityLabel={account.props.icon}
            disabled={inPreview}
            onPress={() => press(index + 1, account)}
          >
            <SocialIcon account={account.props} />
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
