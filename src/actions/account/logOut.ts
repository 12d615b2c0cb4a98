import { bubblesSent } from '@/actions/app/guide'
import { hasUnsent, sendUnsent } from '@/actions/unsent'
import { whileLoading } from '@/actions/whileLoading'
import { showModal } from '@/core/messages/showModal'
import { OFFLINEDESC } from '@/store/editorPosition'
import { rootStore } from '@/store/rootStore'
import { signOut } from './signOut'

const { dispatch, getState } = rootStore

/** How long somebody who wants to leave is kept waiting for a slow line. */
const PATIENCE = 10_000

/** For a closed hint, which nobody would miss for long. */
const SHORT_PATIENCE = 2000

/** Signs out once the last edits are saved. When they can't be, the creator decides. */
export async function logOut(goOn: () => void) {
  const leave = () => {
    signOut()
    goOn()
  }
  await Promise.race([bubblesSent(), new Promise(resolve => setTimeout(resolve, SHORT_PATIENCE))])
  const isSaved = () => !hasUnsent(getState())
  if (!isSaved()) {
    await whileLoading(() =>
      Promise.race([dispatch(sendUnsent()), new Promise(resolve => setTimeout(resolve, PATIENCE))]),
    )
  }
  if (isSaved()) return leave()
  showModal({
    title: 'Are you sure you want to log out?',
    desc: `${OFFLINEDESC.SAVEERROR} Any unsaved information will be deleted.`,
    okText: 'Log out',
    onOk: leave,
  })
}
