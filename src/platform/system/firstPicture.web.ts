/** A page may have no picture, or none that can be loaded. */
const LONGEST_WAIT = 3000

export let firstPictureStands = () => {}

/** Done once the first picture stands. Until then it has the network to itself: what is fetched ahead waits. */
export const firstPicture = new Promise<void>(resolve => {
  firstPictureStands = resolve
  setTimeout(resolve, LONGEST_WAIT)
})
