/** Takes touches though nobody sees it: phones leave out a view that has no colour at all. */
export const unseenCover = { backgroundColor: 'rgba(0, 0, 0, 0.004)' }
