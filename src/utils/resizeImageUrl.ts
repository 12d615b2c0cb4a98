/** Asks the media store for a copy of the given width; other addresses come back unchanged. */
export function resizeImageUrl<Url extends string | undefined>(url: Url, size: number) {
  if (!url?.includes('https://s3')) return url
  return `${url}${url.includes('?') ? '&' : '?'}sp=${size}x`
}
