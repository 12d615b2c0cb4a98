let draw: (text: string) => void = () => {}

/** A short text in the middle of the screen, whatever screen that is; the app's own messages go by `showMention`. */
export function systemToast(text: string) {
  draw(text)
}

export function drawSystemToastsWith(drawer: typeof draw) {
  draw = drawer
}
