/** Where something is shared from. */
export type ShareFrom = 'account' | 'bioEditAccount' | 'bioEditPost' | 'collection' | 'collectionPost' | 'product'

type Event = [eventName: string, place: string]

const SHARES: Record<string, (button: string) => Event> = {
  account: button => ['bio_share', `psn.bio_share_${button}`],
  bioEditAccount: button => ['edit_bio_share', `bioedit.bio_${button}_btn`],
  bioEditPost: button => ['edit_post_share', `bioedit.post_${button}_btn`],
  collection: button => ['edit_collection_share', `bioedit.collection_${button}_btn`],
  product: button => [`share_product_${button}`, `stpd.share_product_${button}`],
}
const BUTTONS: Record<string, string> = { ig: 'ig', copy: 'copy_link', kelpa: 'kelpa_card' }

const SAVES: Record<string, Event> = {
  account: ['bio_share_kelpa_card_save', 'psn.bio_share_kelpa_card_save'],
  collection: ['edit_collection_share_popup', 'bioedit.collection_kelpa_card_save_btn'],
  product: ['save_product_kelpa_card', 'stpd.save_product_kelpa_card'],
}

/** The event of a share sheet's row or of a card's "save"; undefined where none is reported. */
export function getTrackInfo(from: string, action: string) {
  const button = BUTTONS[action]
  const event = action === 'save' ? SAVES[from] : button && SHARES[from]?.(button)
  return event ? { eventName: event[0], spmCurr: `vavorudi.${event[1]}` } : undefined
}
