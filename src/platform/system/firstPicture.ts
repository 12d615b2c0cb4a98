/** Done at once: a phone has the app's code and typefaces with it, so pictures need not wait for them. */
export const firstPicture = Promise.resolve()

export const firstPictureStands = () => {}
