/** A browser closes only pages that a script has opened. */
export const closeApp = () => window.close()
