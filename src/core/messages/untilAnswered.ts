import { requestFailure } from '@/core/client/requestFailure'
import { OFFLINEDESC } from './OFFLINEDESC'
import { showModal } from './showModal'

/** Asks a service again when its answer got lost, for as long as the creator wants to. */
export async function untilAnswered<Answer>(ask: () => Promise<Answer>): Promise<Answer> {
  try {
    return await ask()
  } catch (error) {
    const { isCanceled, status } = requestFailure(error)
    if (isCanceled || status) throw error
    return new Promise((resolve, reject) =>
      showModal({
        title: 'Something went wrong',
        desc: OFFLINEDESC.OFFINTERENT,
        onCancel: () => reject(error),
        okText: 'Try again',
        onOk: () => resolve(untilAnswered(ask)),
        cancelableOptions: { cancelable: false },
      }),
    )
  }
}
