/** The service takes no more for one page. */
export const MOST_LINKS = 12
