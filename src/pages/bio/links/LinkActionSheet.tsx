export function LinkActionSheet(_: { showSheet: boolean; onClose: () => void; id?: string }) {
  return null
}
