import { Placeholder } from '@/components/Placeholder'
import { type RouteEntry, WITHOUT_HEADER } from '@/components/RouteEntry'

export const profileRoutes: RouteEntry[] = [
  { name: 'Profile', component: Placeholder },
  { name: 'ProfileName', component: Placeholder },
  { name: 'ProfilePaypal', component: Placeholder },
  { name: 'ProfileBioUrl', component: Placeholder },
  { name: 'ProfilePwd', component: Placeholder },
  { name: 'ProfileAccount', component: Placeholder },
  { name: 'WebViewScreen', component: Placeholder },
  { name: 'PreviewPdf', component: Placeholder },
]

export const authRoutes: RouteEntry[] = [
  { name: 'SignIn', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'SignUp', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'ResetEmail', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'ResetPwd', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'AppleLog', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'StatusPage', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'VerificationCode', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'CreatAccount', component: Placeholder, options: WITHOUT_HEADER },
]
