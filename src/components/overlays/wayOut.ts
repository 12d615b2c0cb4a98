import type { DialogButton } from './DialogButtons'

/** The answer that Escape and the back button give: the only one, or the one that changes nothing. */
export function wayOut(buttons: DialogButton[]) {
  const mild = buttons.length === 1 ? buttons : buttons.filter(({ positive }) => !positive)
  return mild.length === 1 ? mild[0] : undefined
}
