import { lazyScreen } from '@/components/screens/lazyScreen'
import { type RouteList, WITHOUT_HEADER } from '@/components/screens/RouteEntry'
import { pt } from '@/core/look/pt'
import { pageEvents } from '@/core/tracking/pageEvents'
import type { AuthRoutes, ProfileRoutes } from '@/types/routes'

export const profileRoutes: RouteList<ProfileRoutes> = {
  Profile: {
    component: lazyScreen(() => import('./profile/Profile').then(m => m.Profile)),
    accountOnly: true,
    showsWhileLoading: true,
    header: { title: 'My Account', display: true, leave: 'close' },
    events: pageEvents('psn', 'my_account_pv', 'bounce_my_account'),
    transition: 'overlay',
    backSwipe: false,
  },
  ProfileName: {
    component: lazyScreen(() => import('./profile/ProfileName').then(m => m.ProfileName)),
    accountOnly: true,
    showsWhileLoading: true,
    header: {
      title: 'Name',
      titleStyle: { fontSize: pt(32) },
      right: () => import('./profile/saveButtons').then(m => m.SaveName),
    },
  },
  ProfilePaypal: {
    component: lazyScreen(() => import('./profile/ProfilePaypal').then(m => m.ProfilePaypal)),
    accountOnly: true,
    header: { title: 'Paypal', leave: 'cancelRight' },
  },
  Instagram: {
    component: lazyScreen(() => import('./profile/Instagram').then(m => m.Instagram)),
    accountOnly: true,
    header: { title: 'Instagram', leave: 'cancelRight' },
  },
  ProfileBioUrl: {
    component: lazyScreen(() => import('./profile/ProfileBioUrl').then(m => m.ProfileBioUrl)),
    accountOnly: true,
    showsWhileLoading: true,
    header: { title: 'My Bio URL', right: () => import('./profile/saveButtons').then(m => m.SaveAddress) },
  },
  ProfilePwd: {
    component: lazyScreen(() => import('./profile/ProfilePwd').then(m => m.ProfilePwd)),
    accountOnly: true,
    showsWhileLoading: true,
    header: { title: 'Change your password', right: () => import('./profile/saveButtons').then(m => m.SavePassword) },
  },
  ProfileAccount: { component: lazyScreen(() => import('./profile/ProfileAccount').then(m => m.ProfileAccount)) },
  WebViewScreen: { component: lazyScreen(() => import('@/pages/demo/WebViewScreen').then(m => m.WebViewScreen)) },
  PreviewPdf: {
    component: lazyScreen(() => import('./BrowserScreen').then(m => m.BrowserScreen)),
    events: pageEvents('ti', 'terms_load'),
  },
}

export const authRoutes: RouteList<AuthRoutes> = {
  SignIn: {
    component: lazyScreen(() => import('./signIn/SignIn').then(m => m.SignIn)),
    events: pageEvents('si', 'sign_in_pv', 'bounce_si'),
    options: WITHOUT_HEADER,
  },
  SignUp: {
    component: lazyScreen(() => import('./signIn/SignUp').then(m => m.SignUp)),
    events: pageEvents('getStart', 'getStart'),
    options: WITHOUT_HEADER,
  },
  ResetEmail: {
    component: lazyScreen(() => import('./signIn/ResetEmail').then(m => m.ResetEmail)),
    events: pageEvents('rp', 'reset_password_pv', 'bounce_rp'),
    options: WITHOUT_HEADER,
  },
  ResetPwd: {
    component: lazyScreen(() => import('./signIn/ResetPwd').then(m => m.ResetPwd)),
    options: WITHOUT_HEADER,
  },
  AppleLog: {
    component: lazyScreen(() => import('./signIn/AppleLog').then(m => m.AppleLog)),
    accountOnly: true,
    events: pageEvents('sua', 'sign_up_apple_pv'),
    options: WITHOUT_HEADER,
  },
  StatusPage: {
    component: lazyScreen(() => import('./signIn/StatusPage').then(m => m.StatusPage)),
    options: WITHOUT_HEADER,
  },
  VerificationCode: {
    component: lazyScreen(() => import('./signIn/VerificationCode').then(m => m.VerificationCode)),
    events: pageEvents('checkCode', 'checkCode'),
    options: WITHOUT_HEADER,
  },
  CreatAccount: {
    component: lazyScreen(() => import('./signIn/CreatAccount').then(m => m.CreatAccount)),
    events: pageEvents('register', 'register'),
    options: WITHOUT_HEADER,
  },
}
