export function ScoialsActionSheet(_: { showSheet: boolean; onClose: () => void; id?: string }) {
  return null
}
