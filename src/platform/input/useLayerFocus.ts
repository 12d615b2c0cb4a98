import type { LayerFocus } from './useLayerFocus.types'

/** Phones are told by the layer's own properties. */
export function useLayerFocus(_: LayerFocus) {}
