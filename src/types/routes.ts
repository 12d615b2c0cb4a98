import type { NavigatorScreenParams } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import type { LoginAnswer } from './account'
import type { ErrorBody } from './common'
import type { LOGIN_STATUS_PAGE } from './LOGIN_STATUS_PAGE'

/** The five tabs. */
export type TabRoutes = {
  Home: undefined
  BIO: undefined
  Data: { paramsTab?: string } | undefined
  Product: undefined
  Retailers: undefined
}

/**
 * Every screen of the root stack with its parameters. A link or a push can open any of them by its bare name,
 * so every parameter may be missing.
 */
export type Routes = {
  TabNavigation: NavigatorScreenParams<TabRoutes> | undefined
  LaunchScreen: undefined

  BioEdit: { id?: string; from?: 'create'; useStoreData?: boolean } | undefined
  BioFilter: undefined
  BioPreview: undefined
  BioSheet: undefined
  PostUpload: undefined
  PostUpdateStyle2: undefined
  BioSearch: undefined
  BioSearchRecs: undefined
  BioConvertProductList: undefined
  BioSearchMySaved: undefined
  ProductEdit: undefined
  ProductList: undefined
  BioCollections: undefined
  CreateCollections: undefined
  EditCollections: undefined
  AddPostToCollection: undefined
  CollectPicture: undefined
  Instagram: { navigateName?: string } | undefined
  Retailers: undefined
  FloorRetailers: undefined
  ImageCropper: undefined

  Profile: undefined
  ProfileName: { onsuccess?: (isFirstUpdateName?: boolean) => void } | undefined
  ProfilePaypal: { fromPageName?: string } | undefined
  ProfileBioUrl: { onerror?: (refusal?: ErrorBody) => void } | undefined
  ProfilePwd: { onsuccess?: (status: number) => void } | undefined
  ProfileAccount: undefined
  WebViewScreen: { uri?: string; title?: string } | undefined
  PreviewPdf: { url?: string; title?: string } | undefined
  Earnings: undefined
  PendingEarnings: undefined
  ConfirmedEarnings: undefined
  FailedEarnings: undefined
  BillingDetails: undefined

  PaymentDetail: { from?: string } | undefined
  RetailersDetail: undefined
  RetailersSearch: undefined
  Retailers2: undefined
  RetailersLandingPic: undefined

  SignIn: undefined
  SignUp: undefined
  ResetEmail: undefined
  ResetPwd: { token?: string } | undefined
  AppleLog: { accountId?: string } | undefined
  StatusPage: { type?: LOGIN_STATUS_PAGE; token?: string; redirectUri?: string; result?: LoginAnswer } | undefined
  VerificationCode: { email?: string } | undefined
  CreatAccount: { email?: string; token?: string } | undefined

  ProductDetail: undefined
  ProductSecond: { title?: string; activityId?: string; from?: 'link' } | undefined
  ProductSecondH5: { title?: string; uri?: string } | undefined
  ProductBuyNow: { name?: string } | undefined
  MySaved: undefined
  KelpaStoreSearchHistory: undefined
  KelpaStoreProductList: undefined

  Cover: undefined
  Camera: undefined
  CroppingImgs: undefined
  VisualSearchListForBio: undefined
  VisualSearchListForKelpaStore: undefined

  BootcampList: undefined
  BootcampDetail: { id?: string } | undefined

  Fission: undefined
  Master: undefined
  Terms: undefined
  DiscipleRewardsList: undefined
  MasterRewardsList: undefined

  MoreProduct: undefined
  DataH5: undefined

  HomeStack: undefined
  OtherStack: undefined
  KeyStack: undefined
  demo2: undefined
}

export type RouteName = keyof Routes
export type ScreenProps<Name extends RouteName> = StackScreenProps<Routes, Name>
export type RootNavigation = ScreenProps<RouteName>['navigation']
/** What a request needs of a screen's handle to move on by itself. */
export type Navigation = Pick<RootNavigation, 'navigate' | 'goBack' | 'dispatch'>

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
