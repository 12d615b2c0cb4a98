import { _delete } from './client'
import type { QueryOptions } from './RequestOptions'
import { requestFailure } from './requestFailure'

/** Deletes a record. One that has gone already, at an earlier try or from another device, is what the creator wanted. */
export const remove = (options: QueryOptions) =>
  _delete(options).catch(error => {
    if (!requestFailure(error).isGone) throw error
  })
