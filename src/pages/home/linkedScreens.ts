import { linkStatusPages } from '@/pages/account/signIn/linkStatusPages'
import { LOGIN_STATUS_PAGE } from '@/types/LOGIN_STATUS_PAGE'
import type { AllRoutes, RouteName, Routes } from '@/types/routes'
import { decoded, type LinkParams } from '@/utils/appLink'

type Told<Params> = { [Field in keyof Params]?: (value: LinkParams[string]) => Params[Field] | undefined }

/** Never a name such as "constructor", under which every record has something. */
const text = (value: LinkParams[string]) => (typeof value === 'string' && value && !(value in {}) ? value : undefined)

/** Anybody can write a link: no address in it may run code. */
const webAddress = (value: LinkParams[string]) => {
  const address = decoded(value)
  return address && /^https?:\/\//i.test(address) ? address : undefined
}

/** Another mail is sent only for the token of a mailed link. */
const statusPage = (value: LinkParams[string]): LOGIN_STATUS_PAGE | undefined => {
  const type = Number(text(value))
  return type in LOGIN_STATUS_PAGE && linkStatusPages[type as LOGIN_STATUS_PAGE].leadsTo !== 'mail' ? type : undefined
}

const addingTo = {
  from: (value: LinkParams[string]) => (value === 'post' || value === 'product' ? value : undefined),
}

/**
 * What a link or push may tell each screen that takes parameters. Callbacks never come that way, nor does anything that
 * says whose account it is about: mailed links are checked first, in `accountLink.ts`.
 */
const TOLD: {
  [Name in keyof AllRoutes as [AllRoutes[Name]] extends [undefined] ? never : Name]: Told<NonNullable<AllRoutes[Name]>>
} = {
  Data: { paramsTab: text },
  Product: { categoryId: value => text(decoded(value)) },
  BioEdit: { id: text },
  BioFilter: {},
  PostUpload: {},
  PostUpdateStyle2: {},
  BioSearch: addingTo,
  BioSearchRecs: addingTo,
  BioSearchMySaved: addingTo,
  EditCollections: {},
  ProfileName: {},
  ProfilePaypal: { fromPageName: text },
  Instagram: { navigateName: text },
  ProfileBioUrl: {},
  ProfilePwd: {},
  PreviewPdf: { url: webAddress, title: text },
  ResetPwd: {},
  AppleLog: {},
  StatusPage: { type: statusPage },
  VerificationCode: {},
  CreatAccount: {},
  Retailers2: addingTo,
  PaymentDetail: { from: text },
  RetailersDetail: { from: text },
  RetailersLandingPic: { landingPic: webAddress },
  ProductDetail: { key: text },
  ProductSecond: { title: text, activityId: text },
  ProductSecondH5: { title: text, uri: webAddress },
  ProductBuyNow: { name: text },
  Cover: addingTo,
  CroppingImgs: {},
  BootcampDetail: { id: text },
  Fission: { source: text, campaign: text },
  DataH5: { uri: webAddress },
}

/** Screens that have nothing to show without one of their parameters, and where to begin instead. */
const BEGINNINGS: { [Name in RouteName]?: [keyof NonNullable<Routes[Name]>, keyof AllRoutes] } = {
  PreviewPdf: ['url', 'Home'],
  StatusPage: ['type', 'SignIn'],
  ProductDetail: ['key', 'Product'],
  ProductSecond: ['activityId', 'Product'],
  ProductSecondH5: ['uri', 'Product'],
  CroppingImgs: ['uri', 'Cover'],
  BootcampDetail: ['id', 'BootcampList'],
  RetailersLandingPic: ['landingPic', 'Retailers'],
  DataH5: ['uri', 'Data'],
}

/** Screens that only another one can fill. */
const PARTS: { [Name in RouteName]?: keyof AllRoutes } = {
  Master: 'Fission',
  Terms: 'Fission',
  MoreProduct: 'Data',
  AddPostToCollection: 'BioCollections',
  EditCollections: 'BioCollections',
  BioConvertProductList: 'BioSearch',
  CollectPicture: 'BIO',
  ImageCropper: 'BIO',
  PostUpload: 'BIO',
  PostUpdateStyle2: 'BIO',
  ProductEdit: 'BIO',
  BioFilter: 'Product',
  VisualSearchListForBio: 'Cover',
  VisualSearchListForKelpaStore: 'Cover',
  ResetPwd: 'ResetEmail',
  VerificationCode: 'SignUp',
  CreatAccount: 'SignUp',
}

/** Where a link to a screen leads, with as much of its parameters as the screen there can use. */
export function linkTarget(named: string, params: LinkParams = {}): { name: string; params?: object } {
  const name = PARTS[named as RouteName] ?? named
  const readers = Object.entries(TOLD[name as keyof typeof TOLD] ?? {})
  const told = Object.fromEntries(
    readers.map(([field, read]) => [field, read(params[field])]).filter(([, value]) => value !== undefined),
  )
  const [needed, beginning] = BEGINNINGS[name as RouteName] ?? []
  if (needed && beginning && !(needed in told)) return { name: beginning }
  return { name, params: Object.keys(told).length ? told : undefined }
}
