import type { NavigatorScreenParams } from '@react-navigation/native'
import type { StackScreenProps } from '@react-navigation/stack'
import type { LoginAnswer } from './account'
import type { ErrorBody } from './common'
import type { Collection } from './feed'
import type { FilteredList } from './filters'
import type { LOGIN_STATUS_PAGE } from './LOGIN_STATUS_PAGE'

/** The five tabs. */
export type TabRoutes = {
  Home: undefined
  BIO: undefined
  Data: { paramsTab?: string } | undefined
  /** The store, in one category if a link asks for it. */
  Product: { categoryId?: string } | undefined
  Retailers: undefined
}

// The screens of each feature with their parameters. A link or a push can open any of them by its bare name,
// so every parameter may be missing.

/** Whether products are looked for to go on a post or into the shop of the page. */
type AddingTo = { from?: 'post' | 'product' } | undefined

export type BioRoutes = {
  BioEdit: { id?: string; from?: 'create'; useStoreData?: boolean } | undefined
  /** The filters of a product list, which `sourcePath` names by its screen. */
  BioFilter: { sourcePath?: FilteredList } | undefined
  BioPreview: undefined
  BioSheet: undefined
  PostUpload:
    | { isSelectImg: true; uri: string }
    | { isSelectImg: false; upParams: { type: string; path: string; hideModal?: boolean } }
    | undefined
  /** Cuts a picture to the frame `type` and uploads it. */
  PostUpdateStyle2:
    | {
        uri: string
        type?: number
        onResult: (local: string, address: string) => void
        onCancel?: () => void
      }
    | undefined
  BioSearch: AddingTo
  BioSearchRecs: AddingTo
  BioConvertProductList: undefined
  BioSearchMySaved: AddingTo
  ProductEdit: undefined
  ProductList: undefined
  BioCollections: undefined
  CreateCollections: undefined
  EditCollections: { item: Collection } | undefined
  /** Adds to the collection that is being edited. */
  AddPostToCollection: undefined
  CollectPicture: undefined
  ImageCropper: undefined
}

export type ProfileRoutes = {
  Profile: undefined
  ProfileName: { onsuccess?: (isFirstUpdateName?: boolean) => void } | undefined
  ProfilePaypal: { fromPageName?: string } | undefined
  Instagram: { navigateName?: string } | undefined
  ProfileBioUrl: { onerror?: (refusal?: ErrorBody) => void } | undefined
  ProfilePwd: { onsuccess?: (status: number) => void } | undefined
  ProfileAccount: undefined
  WebViewScreen: undefined
  PreviewPdf: { url?: string; title?: string } | undefined
}

export type AuthRoutes = {
  SignIn: undefined
  SignUp: undefined
  ResetEmail: undefined
  ResetPwd: { token?: string } | undefined
  AppleLog: { accountId?: string } | undefined
  StatusPage: { type?: LOGIN_STATUS_PAGE; token?: string; redirectUri?: string; result?: LoginAnswer } | undefined
  VerificationCode: { email?: string } | undefined
  CreatAccount: { email?: string; token?: string } | undefined
}

export type EarningsRoutes = {
  Earnings: undefined
  PendingEarnings: undefined
  ConfirmedEarnings: undefined
  FailedEarnings: undefined
  BillingDetails: undefined
}

export type RetailerRoutes = {
  Retailers: AddingTo
  FloorRetailers: undefined
  PaymentDetail: { from?: string } | undefined
  /** Of a retailer that is still to be looked up, the `link` leads to it. */
  RetailersDetail: { from?: string; link?: string } | undefined
  RetailersSearch: undefined
  Retailers2: AddingTo
  RetailersLandingPic: { landingPic?: string } | undefined
}

export type StoreRoutes = {
  /** `key` is the product's entry in the store's `recommendMap`. */
  ProductDetail: { key?: string; from?: string } | undefined
  ProductSecond: { title?: string; activityId?: string; from?: 'link' } | undefined
  ProductSecondH5: { title?: string; uri?: string } | undefined
  ProductBuyNow: { name?: string } | undefined
  MySaved: undefined
  KelpaStoreSearchHistory: undefined
  KelpaStoreProductList: undefined
}

export type VisualSearchRoutes = {
  Cover: AddingTo
  Camera: undefined
  CroppingImgs: { uri?: string } | undefined
  VisualSearchListForBio: undefined
  VisualSearchListForKelpaStore: undefined
}

export type BootcampRoutes = {
  BootcampList: undefined
  BootcampDetail: { id?: string } | undefined
}

export type FissionRoutes = {
  Fission: { source?: string; campaign?: string } | undefined
  Master: undefined
  Terms: undefined
  DiscipleRewardsList: undefined
  MasterRewardsList: undefined
}

export type DataRoutes = {
  MoreProduct: undefined
  DataH5: { uri?: string } | undefined
}

export type DemoRoutes = {
  HomeStack: undefined
  OtherStack: undefined
  KeyStack: undefined
  demo2: undefined
}

/** Every screen of the root stack. */
export type Routes = {
  TabNavigation: NavigatorScreenParams<TabRoutes> | undefined
  LaunchScreen: undefined
} & BioRoutes &
  ProfileRoutes &
  AuthRoutes &
  EarningsRoutes &
  RetailerRoutes &
  StoreRoutes &
  VisualSearchRoutes &
  BootcampRoutes &
  FissionRoutes &
  DataRoutes &
  DemoRoutes

/** Every screen, the tabs among them. */
export type AllRoutes = Omit<Routes, 'TabNavigation'> & TabRoutes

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
