import { forEachNode } from './nodeIds'

const MEDIA = '/paas/s3/object/kelpa-downloads'

/** The pictures that a new page starts with, as paths on the static host. */
export const DEFAULT_AVATARS = {
  module3: `${MEDIA}/2b03c424e8616c8e5dc5dd9979683f62.jpg`,
  module6: `${MEDIA}/20b4008263a0fdb0670fdea27962837b.jpg`,
  module7: `${MEDIA}/9d972900e5db20388bd359a000c808fc.jpg`,
}
export const DEFAULT_COVER = `${MEDIA}/7c1e5a3f90b84d26a1f0c9e2d45b7386.jpg`

/** Whether an address is one of the default avatars: in any style and on any host it means "none chosen". */
export const isDefaultAvatar = (address: string | undefined) =>
  Object.values(DEFAULT_AVATARS).some(path => address?.endsWith(path))

/** Completes the addresses of the default pictures in a tree. */
export const hostDefaultPictures = <Tree>(tree: Tree, staticHost: string) =>
  forEachNode(tree, ({ props }) => {
    if (props.src?.startsWith(MEDIA)) props.src = staticHost + props.src
  })
