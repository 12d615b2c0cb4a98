import { lazyScreen } from '@/components/lazyScreen'
import { Placeholder } from '@/components/Placeholder'
import { type RouteEntry, WITHOUT_HEADER } from '@/components/RouteEntry'

export const profileRoutes: RouteEntry[] = [
  { name: 'Profile', component: lazyScreen(() => import('./Profile').then(m => m.Profile)) },
  { name: 'ProfileName', component: lazyScreen(() => import('./ProfileName').then(m => m.ProfileName)) },
  { name: 'ProfilePaypal', component: lazyScreen(() => import('./ProfilePaypal').then(m => m.ProfilePaypal)) },
  { name: 'Instagram', component: lazyScreen(() => import('./Instagram').then(m => m.Instagram)) },
  { name: 'ProfileBioUrl', component: lazyScreen(() => import('./ProfileBioUrl').then(m => m.ProfileBioUrl)) },
  { name: 'ProfilePwd', component: lazyScreen(() => import('./ProfilePwd').then(m => m.ProfilePwd)) },
  { name: 'ProfileAccount', component: lazyScreen(() => import('./ProfileAccount').then(m => m.ProfileAccount)) },
  { name: 'WebViewScreen', component: Placeholder },
  { name: 'PreviewPdf', component: lazyScreen(() => import('./BrowserScreen').then(m => m.BrowserScreen)) },
]

const authScreens: Omit<RouteEntry, 'options'>[] = [
  { name: 'SignIn', component: lazyScreen(() => import('./SignIn').then(m => m.SignIn)) },
  { name: 'SignUp', component: lazyScreen(() => import('./SignUp').then(m => m.SignUp)) },
  { name: 'ResetEmail', component: lazyScreen(() => import('./ResetEmail').then(m => m.ResetEmail)) },
  { name: 'ResetPwd', component: lazyScreen(() => import('./ResetPwd').then(m => m.ResetPwd)) },
  { name: 'AppleLog', component: lazyScreen(() => import('./AppleLog').then(m => m.AppleLog)) },
  { name: 'StatusPage', component: lazyScreen(() => import('./StatusPage').then(m => m.StatusPage)) },
  { name: 'VerificationCode', component: lazyScreen(() => import('./VerificationCode').then(m => m.VerificationCode)) },
  { name: 'CreatAccount', component: lazyScreen(() => import('./CreatAccount').then(m => m.CreatAccount)) },
]

export const authRoutes: RouteEntry[] = authScreens.map(screen => ({ ...screen, options: WITHOUT_HEADER }))
