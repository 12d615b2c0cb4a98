/** The browser keeps them, and sends no headers of ours with a picture. */
export function prefetchPictures(addresses: string[], _headers?: Record<string, string>) {
  for (const address of addresses) new Image().src = address
}
