/** "refused" was an answer just now, "blocked" can only be undone in the system's settings. */
export type GalleryAccess = 'granted' | 'limited' | 'refused' | 'blocked'

/** What the app does with pictures outside of itself. */
export interface Pictures {
  /** Asks the creator when the system wants it. */
  galleryAccess(addOnly: boolean): Promise<GalleryAccess>
  /** Resolves once the picture is in the gallery. */
  saveToGallery(url: string): Promise<void>
  hasInstagram(): Promise<boolean>
  openInInstagram(url: string): Promise<void>
}
