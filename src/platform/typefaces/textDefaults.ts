import { createElement } from 'react'

const ReactNative = require('react-native')

/** Keeps texts at their designed size, whatever text size the phone is set to. */
function fixFontSize(name: 'Text' | 'TextInput') {
  const Original = ReactNative[name]
  const withFixedSize = (props: object) => createElement(Original, { allowFontScaling: false, ...props })
  Object.defineProperty(ReactNative, name, { value: Object.assign(withFixedSize, Original) })
}

fixFontSize('Text')
fixFontSize('TextInput')
