/** All typefaces are part of the app. */
export const loadFonts = async () => {}
