import { WebPage } from '@/components/screens/WebPage'
import { useAppSelector } from '@/store/rootStore'

/** The rules of the running campaign in full. */
export const Terms = () => <WebPage uri={useAppSelector(state => state.fission.fissionDesc.terms)} />
