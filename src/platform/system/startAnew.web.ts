/** Of the windows that show the app itself; a phone that lies on its side is soon turned back. */
const WIDEST = 600

/** Whether the creator would lose nothing that she types. */
export const canStartAnew = () => innerWidth <= WIDEST && !document.activeElement?.matches('input, textarea')

export const startAnew = async () => window.location.reload()
