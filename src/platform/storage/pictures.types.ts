/** "refused" was an answer just now, "blocked" can only be undone in the system's settings. */
export type GalleryAccess = 'granted' | 'refused' | 'blocked'

/** What the app does with pictures outside of itself. */
export interface Pictures {
  /** Whether the app may add pictures. Asks the creator when the system wants it. */
  galleryAccess(): Promise<GalleryAccess>
  /** Resolves once the picture is in the gallery. */
  saveToGallery(url: string): Promise<void>
  hasInstagram(): Promise<boolean>
  openInInstagram(url: string): Promise<void>
}
