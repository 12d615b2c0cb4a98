/** Calls back whenever somebody begins to type. */
export const onTyping = (callback: () => void) => {
  document.addEventListener('focusin', ({ target }) => {
    if (target instanceof Element && target.matches('input, textarea')) callback()
  })
}
