import { useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { StartTemplate } from './StartTemplate'
import { TemplateList } from './TemplateList'

/** The BIO tab: the creator's pages, or the way to the first one. */
export function Bio() {
  const hasPages = useAppSelector(
    state => isSignedIn(state.userInfo.loginStatus) && !!state.editor.myTemplateData.data?.length,
  )
  return hasPages ? <TemplateList /> : <StartTemplate />
}
