import type { LayerNameProps, LayerRole } from './LayerName.types'

export const LayerName = ({ children }: LayerNameProps) => children

export const layerRole: LayerRole = (name, role = 'dialog') => ({
  role,
  'aria-modal': true,
  'aria-label': name,
  tabIndex: -1,
})
