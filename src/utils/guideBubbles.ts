// The help bubbles: what each says, and the event that its showing sends.

const RETAILER_LIST =
  "Tap any retailers you're interested in and then find the products you want to add from their official websites."
/**
 * Shared by the three bubbles whose keys end in RETAILERS_LINK, so a change of wording reaches all
 * of them.
 */
const RETAILER_PAGE = 'Enter a product page and tap the button to continue.'
/**
 * Shared by the two bubbles whose keys end in RETAILERS_LIST.
 */
const CONVERTED_PRODUCTS =
  'Select the product you searched for and similar products recommended through image recognition.'

/**
 * The shape that every entry of `BUBBLES` is checked against.
 */
interface Bubble {
  /**
   * A string stands for one paragraph without a title. In a list, each text brings its own leading
   * space, because title and text are later joined without one.
   */
  text: string | { title: string; text: string }[]
  /**
   * Should end in "_expo": `bubbleExposure` cuts that ending off to form `spmCurr`.
   */
  eventName: string
}

/**
 * `satisfies` checks the entries but keeps their literal keys. With a `Record<string, Bubble>`
 * annotation instead, `BubbleKey` would widen to any string and a mistyped key would compile.
 */
const BUBBLES = {
  ADDTIINALFEATURES: {
    text: [
      'Thumbnail: To distinguish your link, you can add an icon.',
      'Schedule: To make your link available within the time period you set.',
      'Redirection: To lead your audience to another link for a period of time.',
      'Lock: Make your link accessible for those with a password. ',
    ].join('\n'),
    eventName: '',
  },
  THUMBNAIL: {
    text: 'To distinguish your link, you can add an icon.',
    eventName: 'BIO_link_thumbnail_guide_expo',
  },
  ADDPOST: {
    text: [
      {
        title: 'Add post:',
        text: ' Add images or videos as your posts and make them shoppable by attaching products to them.',
      },
      { title: 'Add a listing:', text: ' Expose products directly to your audience.' },
    ],
    eventName: 'BIO_shop_add_guide_expo',
  },
  SCHEDULE: {
    text: 'To make your link available within the time period you set.',
    eventName: 'BIO_link_schedule_guide_expo',
  },
  REDIRECTION: {
    text: 'To lead your audience to another link for a period of time.',
    eventName: 'BIO_link_redirection_guide_expo',
  },
  LOCK: {
    text: 'Make your link accessible for those with a password. ',
    eventName: 'BIO_link_lock_guide_expo',
  },
  IG: {
    text: 'Import your Instagram posts through account connection. Recommended to sync posts for efficiency.',
    eventName: 'BIO_shop_chooseasource_ig_expo',
  },
  TT: {
    text: 'Import your TikTok posts through account connection. Recommended to sync posts for efficiency.',
    eventName: 'BIO_shop_chooseasource_tt_expo',
  },
  DEZ: {
    text: 'Sync your DEZ posts featuring products by entering your DEZ homepage URL.',
    eventName: 'BIO_shop_chooseasource_dez_expo',
  },
  UPLOAD: {
    text: 'Upload posts related to fashion, lifestyle, or makeup that accentuate your distinctiveness.',
    eventName: 'BIO_shop_chooseasource_upload_expo',
  },
  ADDPRODUCT: {
    text: 'Earn from your shoppable posts by adding products to them. Tap any channels to continue.',
    eventName: 'BIO_addproductstopost_expo',
  },
  ADDPOST_SEARCH: {
    text: 'Select search results that fit your post content.',
    eventName: 'BIO_addproductstopost_search_expo',
  },
  ADDPOST_VISUAL_SEARCH: {
    text: 'Select visual search results that fit your post content. Pinpoint specific items in the image for better outcomes.',
    eventName: 'BIO_addproductstopost_visualsearch_expo',
  },
  ADDPOST_RETAILERS: {
    text: RETAILER_LIST,
    eventName: 'BIO_addproductstopost_retailer_list_expo',
  },
  ADDPOST_RETAILERS_LINK: {
    text: RETAILER_PAGE,
    eventName: 'BIO_addproductstopost_retailer_affliateproducts_expo',
  },
  ADDPOST_RETAILERS_LIST: {
    text: CONVERTED_PRODUCTS,
    eventName: 'BIO_addproductstopost_retailer_affliateproducts_add_expo',
  },
  ADDPOST_RECOMMENDATION_LIST: {
    text: 'Select products recommended through image recognition. Posts that clearly distinguish the promoted items are best recognized.',
    eventName: 'BIO_addproductstopost_recs_expo',
  },
  ADDPOST_MYSAVE_LIST: {
    text: 'Select your saved products that fit your post content.',
    eventName: 'BIO_addproductstopost_saved_expo',
  },
  ADDPRODUCT_INDEPENDENT: {
    text: 'Earn from products you add to your shop. Tap any channels to continue.',
    eventName: 'BIO_addalisting_expo',
  },
  ADDPRODUCT_SEARCH: {
    text: 'Select search results that fit your style.',
    eventName: 'BIO_addalisting_search_expo',
  },
  ADDPRODUCT_VISUAL_SEARCH: {
    text: 'Select visual search results that fit your style. Pinpoint specific items in the image for better outcomes.',
    eventName: 'BIO_addalisting_visualsearch_expo',
  },
  ADDPRODUCT_RETAILERS: {
    text: RETAILER_LIST,
    eventName: 'BIO_addalisting_retailer_list_expo',
  },
  ADDPRODUCT_RETAILERS_LINK: {
    text: RETAILER_PAGE,
    eventName: 'BIO_addalisting_retailer_affliateproducts_expo',
  },
  ADDPRODUCT_RETAILERS_LIST: {
    text: CONVERTED_PRODUCTS,
    eventName: 'BIO_addalisting_retailer_affliateproducts_add_expo',
  },
  ADDPRODUCT_MYSAVE_LIST: {
    text: 'Select your saved products that fit your style.',
    eventName: 'BIO_addalisting_saved_expo',
  },
  BIO_PUBLISH: {
    text: "Seems like everything is ready. Don't forget to publish your BIO.",
    eventName: 'BIO_publish_expo',
  },
  RETAILERS: {
    text: RETAILER_LIST,
    eventName: 'Retailers_list_expo',
  },
  RETAILERS_LINK: {
    text: RETAILER_PAGE,
    eventName: 'Retailers_affliatelink_expo',
  },
  RETAILERS_COPYLINK: {
    text: 'Tap to copy the affiliated product link and share it with your audience.',
    eventName: 'Retailers_affliatelink_copy_expo',
  },
  REDIRECT_LINK: {
    text: 'Redirect your followers to the link you configure in the duration you set. They can visit your original Bio page when the duration expires.',
    eventName: '',
  },
} satisfies Record<string, Bubble>

/**
 * Follows the entries of `BUBBLES`, so adding or renaming one changes this type, and the compiler
 * then points to typed uses of an old key.
 */
export type BubbleKey = keyof typeof BUBBLES

/**
 * Maps each key to itself, so that code can write `NOVICEGUIDANCEKEY.LOCK` in place of the text
 * 'LOCK'. It is derived from `BUBBLES` and needs no upkeep of its own. The cast is needed because
 * `Object.fromEntries` only promises string keys and loses the single names.
 */
export const NOVICEGUIDANCEKEY = Object.fromEntries(Object.keys(BUBBLES).map(key => [key, key])) as {
  /**
   * Gives each property its own literal type: `LOCK` is of type 'LOCK', not of type string, and so
   * is accepted as a `BubbleKey`.
   */
  [Key in BubbleKey]: Key
}

/** The only bubbles that a visitor without an account sees. */
export const noLoginGuidKey: string[] = [NOVICEGUIDANCEKEY.RETAILERS, NOVICEGUIDANCEKEY.RETAILERS_LINK]
/**
 * Takes any string and compares whole keys: RETAILERS passes, RETAILERS_COPYLINK doesn't, and an
 * unknown key gives false.
 */
export const isNoLoginKey = (key: string) => noLoginGuidKey.includes(key)

/** Shown however old the account is. */
export const isNoCheckRegistKey = (key: string) => key === NOVICEGUIDANCEKEY.REDIRECT_LINK

/**
 * Brings both forms of a bubble's text into one list, so that callers needn't tell them apart.
 */
export function bubbleParagraphs(key: BubbleKey) {
  // The annotation widens the entry to `Bubble`, so `text` is a string or a list whichever key was
  // passed.
  const { text }: Bubble = BUBBLES[key]
  // A list is returned as it stands in `BUBBLES`, not copied, so callers must not change it: an
  // edit would show in every later call. Line breaks within a string stay inside its single
  // paragraph.
  return typeof text === 'string' ? [{ title: '', text }] : text
}

/**
 * Builds the data of the event for a bubble's showing; sending it is left to the caller. LOCK
 * gives the name 'BIO_link_lock_guide_expo' and the `spmCurr`
 * 'vavorudi.BIO_link_lock_guide.bubble'.
 */
export function bubbleExposure(key: BubbleKey) {
  const { eventName } = BUBBLES[key]
  // No separator is added: 'Add post:' and ' Add images…' fit together only through the space that
  // begins the text.
  const paragraphs = bubbleParagraphs(key).map(({ title, text }) => title + text)
  // An entry without an event name gets an equally empty `spmCurr`, not a path with a gap in its
  // middle. The pattern is anchored, so "_expo" is removed at the end of the name only.
  return {
    eventName,
    spmCurr: eventName && `vavorudi.${eventName.replace(/_expo$/, '')}.bubble`,
    eventData: { guide_title: '', guide_des: paragraphs.join('') },
  }
}
