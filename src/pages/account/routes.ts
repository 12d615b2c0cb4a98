import { lazyScreen } from '@/components/screens/lazyScreen'
import { Placeholder } from '@/components/screens/Placeholder'
import { type RouteEntry, WITHOUT_HEADER } from '@/components/screens/RouteEntry'

export const profileRoutes: RouteEntry[] = [
  { name: 'Profile', component: lazyScreen(() => import('@/pages/account/profile/Profile').then(m => m.Profile)) },
  {
    name: 'ProfileName',
    component: lazyScreen(() => import('@/pages/account/profile/ProfileName').then(m => m.ProfileName)),
  },
  {
    name: 'ProfilePaypal',
    component: lazyScreen(() => import('@/pages/account/profile/ProfilePaypal').then(m => m.ProfilePaypal)),
  },
  {
    name: 'Instagram',
    component: lazyScreen(() => import('@/pages/account/profile/Instagram').then(m => m.Instagram)),
  },
  {
    name: 'ProfileBioUrl',
    component: lazyScreen(() => import('@/pages/account/profile/ProfileBioUrl').then(m => m.ProfileBioUrl)),
  },
  {
    name: 'ProfilePwd',
    component: lazyScreen(() => import('@/pages/account/profile/ProfilePwd').then(m => m.ProfilePwd)),
  },
  {
    name: 'ProfileAccount',
    component: lazyScreen(() => import('@/pages/account/profile/ProfileAccount').then(m => m.ProfileAccount)),
  },
  { name: 'WebViewScreen', component: Placeholder },
  { name: 'PreviewPdf', component: lazyScreen(() => import('./BrowserScreen').then(m => m.BrowserScreen)) },
]

const authScreens: Omit<RouteEntry, 'options'>[] = [
  { name: 'SignIn', component: lazyScreen(() => import('@/pages/account/signIn/SignIn').then(m => m.SignIn)) },
  { name: 'SignUp', component: lazyScreen(() => import('@/pages/account/signIn/SignUp').then(m => m.SignUp)) },
  {
    name: 'ResetEmail',
    component: lazyScreen(() => import('@/pages/account/signIn/ResetEmail').then(m => m.ResetEmail)),
  },
  { name: 'ResetPwd', component: lazyScreen(() => import('@/pages/account/signIn/ResetPwd').then(m => m.ResetPwd)) },
  { name: 'AppleLog', component: lazyScreen(() => import('@/pages/account/signIn/AppleLog').then(m => m.AppleLog)) },
  {
    name: 'StatusPage',
    component: lazyScreen(() => import('@/pages/account/signIn/StatusPage').then(m => m.StatusPage)),
  },
  {
    name: 'VerificationCode',
    component: lazyScreen(() => import('@/pages/account/signIn/VerificationCode').then(m => m.VerificationCode)),
  },
  {
    name: 'CreatAccount',
    component: lazyScreen(() => import('@/pages/account/signIn/CreatAccount').then(m => m.CreatAccount)),
  },
]

export const authRoutes: RouteEntry[] = authScreens.map(screen => ({ ...screen, options: WITHOUT_HEADER }))
