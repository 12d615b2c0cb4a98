import type { RemoteStorageEntry } from '@/types/account'
import { remoteStorageEntry } from '@/utils/answers/account'
import { _get, _post } from './client'
import { requestFailure } from './requestFailure'
import { segment } from './segment'

// Texts that the server keeps for an account, guests included, each under a service and a key.

const PATH = '/kelpa/v1/remotestorage'
/** The service's code for a key that was never written. */
const NEVER_WRITTEN = 5

/** What is stored, or undefined for a key that was never written; any other failure is thrown. */
export async function readRemoteEntry(service: string, key: string): Promise<RemoteStorageEntry | undefined> {
  try {
    return await _get({ apiUrl: `${PATH}/${segment(service)}/${segment(key)}` }, remoteStorageEntry)
  } catch (error) {
    if (requestFailure(error).code === NEVER_WRITTEN) return undefined
    throw error
  }
}

/** The same without the time of its last change. */
export const readRemoteStorage = async (service: string, key: string) => (await readRemoteEntry(service, key))?.value

export const writeRemoteStorage = (service: string, key: string, value?: string) =>
  _post({ apiUrl: `${PATH}/${segment(service)}`, inTurn: true, key, value })
