import type { LayerNameProps, LayerRole } from './LayerName.types'

export function LayerName(_: LayerNameProps) {
  return null
}

export const layerRole: LayerRole = (name, role = 'dialog') => ({
  role,
  'aria-modal': true,
  'aria-label': name,
  tabIndex: -1,
})
