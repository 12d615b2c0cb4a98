import type { FilePart } from './filePart.types'

export const filePart: FilePart = async (path, type) => {
  const content = await (await fetch(path)).blob()
  return { part: new File([content], path.split('/').pop() ?? '', { type }), size: content.size }
}
