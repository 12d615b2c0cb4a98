import { Component, createContext } from 'react'
import { Animated, StyleSheet, View, type ViewProps } from 'react-native'

interface ScreenProps extends ViewProps {
  enabled?: boolean
  /** 0 while another screen covers it. */
  activityState?: number
}

/**
 * Stands in for the navigator's own screen, which takes what is covered out of the layout: its lists came back scrolled
 * to their start.
 */
export class NativeScreen extends Component<ScreenProps> {
  render() {
    const { enabled, activityState, style, ...rest } = this.props
    return <View {...rest} style={[style, enabled && activityState === 0 && styles.covered]} />
  }
}

const Screen = Animated.createAnimatedComponent(NativeScreen)

export const InnerScreen = View
export const ScreenContext = createContext(Screen)
export default Screen

const styles = StyleSheet.create({
  covered: CSS.supports('content-visibility', 'hidden')
    ? ({ contentVisibility: 'hidden' } as object)
    : { display: 'none' },
})
