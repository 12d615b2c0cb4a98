import type { Pictures } from './pictures.types'

/** A browser saves to its downloads and knows of no other apps. */
export const pictures: Pictures = {
  galleryAccess: async () => 'granted',
  async saveToGallery(url) {
    const answer = await fetch(url)
    if (!answer.ok) throw new Error(`No picture: ${answer.status}`)
    const picture = await answer.blob()
    const link = document.createElement('a')
    link.href = URL.createObjectURL(picture)
    link.download = `${Date.now()}.${picture.type.split(/[/+]/)[1] ?? 'jpg'}`
    link.click()
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000)
  },
  hasInstagram: async () => false,
  openInInstagram: async () => {},
}
