import type { RemoteStorageEntry } from '@/types/account'
import { _get, _post } from './client'
import { requestFailure } from './requestFailure'

// Texts that the server keeps for an account, guests included, each under a service and a key.

const PATH = '/kelpa/v1/remotestorage'
const NEVER_WRITTEN = 5

/** The stored text, or undefined for a key that was never written; any other failure is thrown. */
export async function readRemoteStorage(service: string, key: string): Promise<string | undefined> {
  try {
    const answer = await _get<Partial<RemoteStorageEntry>>({ apiUrl: `${PATH}/${service}/${key}` })
    return answer.data.data.value ?? ''
  } catch (error) {
    if (requestFailure(error).code === NEVER_WRITTEN) return undefined
    throw error
  }
}

let lastWrite: Promise<unknown> = Promise.resolve()

/** Writes wait for each other: the client drops the older of two requests to one address. */
export function writeRemoteStorage(service: string, key: string, value?: string) {
  const write = lastWrite.then(() => _post({ apiUrl: `${PATH}/${service}`, key, value }))
  lastWrite = write.catch(() => {})
  return write
}
