/*
 * Defines the step pop-ups and derives the data of their analytics events. `pop` and `tourStep`
 * build the entries of `GUIDE_POPS`, in which each key repeats the pop-up's id. That id is the
 * only link to `PAGES`, from which `popEvent` takes the page for both the showing and the click.
 * The two event builders then add the texts that were shown. Nothing is sent or stored here;
 * callers get plain objects.
 */
import type { GuidePopParams } from '@/types/guide'

// The step pop-ups: what each says, and the events that its showing and its button send.

const pop = (guidePopId: string, guidePopTitleText: string, guidePopBodyText: string): GuidePopParams => ({
  guidePopId,
  guidePopTitleText,
  guidePopBodyText,
  guidePopButtonText: 'Got it',
})

/**
 * Has to equal the number of `tourStep` entries in `GUIDE_POPS`, since nothing counts them. It is
 * both the total that each step carries and the test for the last one.
 */
const TOUR_LENGTH = 4
/**
 * Builds a pop-up that is one step of the tour; the parameters after the step number are those of
 * `pop`. The spread comes first so that the button text below replaces the 'Got it' from `pop`:
 * steps 1 to 3 say 'Next', step 4 of 4 says 'Got it'.
 */
const tourStep = (currentStep: number, ...texts: Parameters<typeof pop>): GuidePopParams => ({
  ...pop(...texts),
  guidePopButtonText: currentStep < TOUR_LENGTH ? 'Next' : 'Got it',
  currentStep,
  stepTotal: TOUR_LENGTH,
})

/** What `checkGotItStep` takes to raise each of them. */
export const GUIDE_POPS = {
  createShop: pop(
    'createShop',
    'Create your shop',
    'Add shoppable posts or products directly to your shop and earn commissions from every sale.',
  ),
  manageProduct: pop(
    'manageProduct',
    'Add and manage products',
    'To add a new product, click "Add products". To check posted product details, click the product. To delete a product, swipe left on the product.',
  ),
  createPostIG: tourStep(
    1,
    'createPostIG',
    'Add posts from Instagram',
    'Connect your instagram account first and then post your content in the shop by selecting specific posts, OR sync your latest posts automatically.',
  ),
  createPostTT: tourStep(
    2,
    'createPostTT',
    'Add posts from TikTok',
    'Connect your TikTok account first and then post your content in the shop by selecting specific posts, OR sync your latest posts automatically.',
  ),
  createPostDEZ: tourStep(
    3,
    'createPostDEZ',
    'Sync DEZ posts',
    'Your DEZ posts featuring products will be synced on a daily basis to efficiently update your page after you enter your DEZ homepage URL.',
  ),
  createPostUpload: tourStep(
    4,
    'createPostUpload',
    'Post on KELPA',
    'Post images or videos with content, such as your fashion taste, lifestyle, or makeup routines, that accentuate your distinctiveness to your KELPA shop.',
  ),
  postBioSearch: pop(
    'postBioSearch',
    'Add search results',
    'KELPA provides you with abundant products. Find the ones that best accompany your content and add them to your post.',
  ),
  productBioSearch: pop(
    'productBioSearch',
    'Add search results',
    'KELPA provides you with abundant products. Find the ones that best show off your unique style and add them to your shop.',
  ),
  postBioRecommend: pop(
    'postBioRecommend',
    'Add recommended products',
    'KELPA recommends products that match your post best through image recognization. Posts that clearly distinguish the promoted items are best recognized.',
  ),
  postBioSaved: pop('postBioSaved', 'Add from saved', 'Add the products you saved from the KELPA store.'),
  productBioSaved: pop(
    'productBioSaved',
    'Add from saved',
    'Save products for later purchase or for your Shop in your Bio.',
  ),
  postVisualSearch: pop(
    'postVisualSearch',
    'Add visual search results',
    'Add the products that match with the item in the image to your post. Pinpoint specific items in the image for better search outcomes.',
  ),
  productVisualSearch: pop(
    'productVisualSearch',
    'Add visual search results',
    'Add the products that match with the item in the image to your shop. Pinpoint specific items in the image for better search outcomes.',
  ),
  postRetailers: pop(
    'postRetailers',
    'Add from retailers',
    'Select a retailer that you are interested in. Enter their page and add the products from the retailer’s official site to your post.',
  ),
  productRetailers: pop(
    'productRetailers',
    'Add from retailers',
    'Select a retailer that you are interested in. Enter their page and add the products from the retailer’s official site to your shop.',
  ),
  postRetailersLink: pop(
    'postRetailersLink',
    'Add the products',
    'KELPA provides you with affiliated products you search for and other similar products. Add the products that meet your needs to your post.',
  ),
  productRetailersLink: pop(
    'productRetailersLink',
    'Add the products',
    'KELPA provides you with affiliated products you search for and other similar products. Add the products that meet your needs to your shop.',
  ),
  postRetailersDetail: pop(
    'postRetailersDetail',
    'Turn the URL into an affiliated one',
    'Transform the product URL into an affiliated link by clicking the button below.',
  ),
  productRetailersDetail: pop(
    'productRetailersDetail',
    'Turn the URL into an affiliated one',
    'Transform the product URL into an affiliated link by clicking the button below.',
  ),
}

/** The page that a pop-up's events name; all others belong to the bio editor. */
const PAGES: Record<string, string | undefined> = {
  postRetailers: 'retailer',
  productRetailers: 'retailer',
  postBioSearch: 'search_list',
  productBioSearch: 'search_list',
  postRetailersDetail: 'retailer_det',
  productRetailersDetail: 'retailer_det',
  postBioRecommend: 'recs',
  postRetailersLink: 'addtopost_retailer_list',
  productRetailersLink: 'addproduct_retailer_list',
  postVisualSearch: 'addtopost_visualsearch_list',
  productVisualSearch: 'addproduct_visualsearch_list',
}
/**
 * Lists values of `PAGES`, not pop-up ids. Showing a pop-up of these pages reports its button text
 * where others report their body text. One page can cover two ids, as 'retailer' does for
 * `postRetailers` and `productRetailers`.
 */
const REPORT_THEIR_BUTTON = ['retailer', 'search_list', 'retailer_det', 'recs']

/**
 * The part of a pop-up that the events need. Step numbers aren't among it, so tour steps and
 * single pop-ups are reported alike.
 */
type ShownPop = Pick<GuidePopParams, 'guidePopId' | 'guidePopTitleText' | 'guidePopBodyText' | 'guidePopButtonText'>

/**
 * Shared by showing and click, so that both name the same page. 'postBioSearch' gives
 * 'search_list_guide_layer' and 'vavorudi.search_list.guide'.
 */
function popEvent(id: string) {
  // An id that `PAGES` doesn't list gives undefined. A renamed id therefore raises no error; its
  // events just move to the bio editor until `PAGES` is changed too.
  const page = PAGES[id]
  // The fallback isn't built like the rest: 'bioedit' stands in `spmCurr`, but the event name gets
  // no page in front.
  return page
    ? { eventName: `${page}_guide_layer`, spmCurr: `vavorudi.${page}.guide` }
    : { eventName: 'guide_layer', spmCurr: 'vavorudi.bioedit.guide' }
}

/**
 * Describes the showing of a pop-up. The texts come from the argument, not from `GUIDE_POPS`, so
 * the event tells what the caller passed.
 */
export function guidePopExposure(shown: ShownPop) {
  const { guidePopId, guidePopTitleText, guidePopBodyText, guidePopButtonText } = shown
  // An id without a page is looked up as an empty text, which the list doesn't hold, so it reports
  // its body. 'createShop' thus sends title and body, 'postRetailers' title and button.
  return {
    ...popEvent(guidePopId),
    eventData: REPORT_THEIR_BUTTON.includes(PAGES[guidePopId] ?? '')
      ? { guide_title: guidePopTitleText, guide_confirm: guidePopButtonText }
      : { guide_title: guidePopTitleText, guide_des: guidePopBodyText },
  }
}

/**
 * Describes a tap on the button. Unlike the showing, it reports the button text for every page.
 */
export function guidePopClick({ guidePopId, guidePopTitleText, guidePopButtonText }: ShownPop) {
  const { eventName, spmCurr } = popEvent(guidePopId)
  // Both names are those of the showing plus '_btn'. For 'createPostIG' they are 'guide_layer_btn'
  // and 'vavorudi.bioedit.guide_btn', with 'Next' as `guide_confirm`.
  return {
    eventName: `${eventName}_btn`,
    spmCurr: `${spmCurr}_btn`,
    eventData: { guide_title: guidePopTitleText, guide_confirm: guidePopButtonText },
  }
}
