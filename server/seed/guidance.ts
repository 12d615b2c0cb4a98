import type { Id } from '@/types/common'
import type { Account } from '../world'

const popUps = [
  'createShop',
  'manageProduct',
  'createPostUpload',
  'postBioSearch',
  'productBioSearch',
  'postBioRecommend',
  'postBioSaved',
  'productBioSaved',
  'postVisualSearch',
  'productVisualSearch',
  'postRetailers',
  'productRetailers',
  'postRetailersLink',
  'productRetailersLink',
  'postRetailersDetail',
  'productRetailersDetail',
]

const searchPlaces = ['SEARCH', 'VISUAL_SEARCH', 'RETAILERS', 'RETAILERS_LINK', 'RETAILERS_LIST', 'MYSAVE_LIST']

const bubbles = [
  ...['ADDTIINALFEATURES', 'THUMBNAIL', 'ADDPOST', 'SCHEDULE', 'REDIRECTION', 'LOCK', 'IG', 'TT', 'DEZ', 'UPLOAD'],
  ...['ADDPRODUCT', 'ADDPRODUCT_INDEPENDENT', 'BIO_PUBLISH', 'REDIRECT_LINK'],
  ...['RETAILERS', 'RETAILERS_LINK', 'RETAILERS_COPYLINK', 'ADDPOST_RECOMMENDATION_LIST'],
  ...searchPlaces.flatMap(place => [`ADDPOST_${place}`, `ADDPRODUCT_${place}`]),
]

/** The marks of an account that has seen every hint, pop-up and question. */
export function allGuidanceSeen(accountId: Id, updatedTime: string): Account['remoteStorage'] {
  const values = {
    ...Object.fromEntries(popUps.map(id => [`bio/app_saveGuide_${id}`, 'true'])),
    'bio/app_saveGuide_newGuidData': JSON.stringify(Object.fromEntries(bubbles.map(key => [key, { status: 'done' }]))),
    'bio/notNewPostForSevenDay': 'false',
    'bio/pop_completeSignUp': 'true',
    [`camera/showTips${accountId}`]: '',
  }
  const entries = Object.entries(values).map(([key, value]) => [key, { value, metadata: { updatedTime } }])
  return Object.fromEntries(entries)
}
