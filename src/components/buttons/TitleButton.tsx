import { NavigationContainerRefContext } from '@react-navigation/native'
import { type ReactNode, useContext } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Flex } from '@/components/Flex'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { pt } from '@/core/look/pt'
import { useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { type ButtonBoxProps, boxLook, buttonBox } from './buttonBox'
import { DefaultButton, type PressProps } from './DefaultButton'

export interface TitleButtonProps extends ButtonBoxProps, PressProps {
  style?: StyleProp<ViewStyle>
  /** Asks visitors and guests to sign in instead of calling `onPress`. */
  auth?: boolean
  /** Puts the children into the box, before the title, and switches the button off in the editor's preview. */
  childrenInclude?: boolean
  children?: ReactNode
}

/** The body of `TextButton` and `DoubleTextButton`: a box around `titles`. */
export function TitleButton({
  titles,
  size,
  color,
  style,
  auth,
  childrenInclude,
  children,
  disabled,
  onPress,
  ...press
}: TitleButtonProps & { titles: ReactNode }) {
  const navigation = useContext(NavigationContainerRefContext)
  const mustSignIn = useAppSelector(state => auth && !isSignedIn(state.userInfo.loginStatus))
  const inPreview = useEditorPreview()

  return (
    <DefaultButton
      {...press}
      style={buttonBox.touchable}
      disabled={disabled || (childrenInclude && inPreview)}
      onPress={mustSignIn ? () => navigation?.navigate('SignIn') : onPress}
    >
      <Flex style={[buttonBox.base, size === 'small' && styles.small, boxLook(color), style]}>
        {childrenInclude && children}
        {titles}
      </Flex>
      {!childrenInclude && children}
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  small: { width: pt(166), height: pt(62) },
})
