export function AddProductSheet(_: { onClose: () => void; select: () => void }) {
  return null
}
