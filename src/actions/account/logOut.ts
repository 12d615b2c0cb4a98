import { bubblesSent } from '@/actions/app/guide'
import { hasUnsent, sendUnsent } from '@/actions/unsent'
import { whileLoading } from '@/actions/whileLoading'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { showModal } from '@/core/messages/showModal'
import type { MoveOn } from '@/core/moveOn'
import { rootStore } from '@/store/rootStore'
import type { Navigation } from '@/types/routes'
import { sleep } from '@/utils/sleep'
import { signOut } from './signOut'

const { dispatch, getState } = rootStore

/** How long somebody who wants to leave is kept waiting for a slow line. */
const PATIENCE = 10_000

/** For a closed hint, which nobody would miss for long. */
const SHORT_PATIENCE = 2000

const atMost = (time: number, work: Promise<unknown> | undefined) => Promise.race([work, sleep(time)])

/**
 * Signs out once the last edits are saved, then goes on. When they can't be, the creator decides. It is off when she
 * leaves the screen meanwhile.
 */
export async function logOut(moveOn: MoveOn, goOn: (screen: Navigation) => void) {
  const isSaved = () => !hasUnsent(getState())
  await whileLoading(async () => {
    await atMost(SHORT_PATIENCE, bubblesSent())
    if (!isSaved()) await atMost(PATIENCE, dispatch(sendUnsent()))
  })
  const leave = () =>
    moveOn(screen => {
      signOut()
      goOn(screen)
    })
  if (isSaved()) return leave()
  moveOn(() =>
    showModal({
      title: 'Are you sure you want to log out?',
      desc: `${OFFLINEDESC.SAVEERROR} Any unsaved information will be deleted.`,
      okText: 'Log out',
      onOk: leave,
    }),
  )
}
