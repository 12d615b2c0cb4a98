export function GeneralStyleSheet(_: { showSheet: boolean; onClose: () => void; id?: string; moduleName: string }) {
  return null
}
