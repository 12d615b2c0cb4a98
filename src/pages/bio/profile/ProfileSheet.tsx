export function ProfileSheet(_: { showSheet: boolean; onClose: () => void; onShow: () => void; id?: string }) {
  return null
}
