// @ts-expect-error: no types come with it
import { unstable_createElement as createView } from 'react-native-web'

// Stands in for `react-native-svg` (see `metro.config.js`): a browser draws all this by itself.

export default (drawing: object) => createView('svg', drawing)

export const Circle = 'circle'
export const ClipPath = 'clipPath'
export const Defs = 'defs'
export const Ellipse = 'ellipse'
export const G = 'g'
export const LinearGradient = 'linearGradient'
export const Path = 'path'
export const Rect = 'rect'
export const Stop = 'stop'
export const Text = 'text'
