import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { usePageClick } from '@/core/tracking/usePageClick'
import type { TemplateNode } from '@/types/template'
import type { BlockProps } from './blockProps'
import { drawnFrom } from './drawnFrom'
import { useEditProfile } from './EditProfile'
import { PageText } from './PageText'
import { hintInk } from './pageInk'

/** What a press on each text reports. */
const CLICKS = {
  name: ['edit_name_area', 'name_area.'],
  description: ['edit_describe_area', 'des_area'],
  introduction: ['edit_intro_area', 'intro_area'],
} as const

interface ProfileTextProps extends BlockProps {
  text: keyof typeof CLICKS
  node?: TemplateNode
  textStyle: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

export const ProfileText = drawnFrom(
  function ProfileText({ moduleName, element, text, ...look }: ProfileTextProps) {
    const click = usePageClick()
    const edit = useEditProfile()
    const [eventName, area] = CLICKS[text]
    return (
      <PageText
        {...look}
        placeholderColor={hintInk(moduleName, element, 'profile')}
        onPress={() => {
          click(eventName, area)
          edit()
        }}
      />
    )
  },
  (style, tree, { node }) => [node?.props?.title || hintInk(style, tree, 'profile')],
)
