import type { AxiosProgressEvent, AxiosResponse } from 'axios'

export type Method = 'get' | 'post' | 'put' | 'patch' | 'delete'

/** Which service a request goes to; without any it is the main one. */
export interface Routing {
  /** Account service, without a token. */
  auth?: boolean
  user?: boolean
  /** Account service, with the token. */
  authhavetoken?: boolean
  bio?: boolean
  /** A base address of the caller's own. */
  host?: string
}

interface Common extends Routing {
  /** Follows the base address as it stands, a query included. */
  apiUrl: string
  headers?: Record<string, string>
  /** The creator hasn't asked for it: its failure raises no alert. */
  quiet?: boolean
  /** The service answers with a web page. */
  isPage?: boolean
  /** It waits for older ones to the same address instead of taking their place. */
  inTurn?: boolean
  /** Tells apart what asks the same address for different things: only a newer one with the same purpose takes its place. */
  purpose?: string
  /** Cancels the request; newer ones to the same address no longer do. */
  signal?: AbortSignal
}

/** A GET or DELETE: `data` is the query. `timeout` and `withMock` stand in it. */
export interface QueryOptions extends Common {
  data?: object
}

/** A POST, PUT or PATCH: every other field belongs to the body. */
export interface BodyOptions extends Common {
  /** Milliseconds. */
  timeout?: number
  /** A newer request to the same address doesn't cancel this one. */
  withMock?: boolean
  /** Only for uploads to the media store. */
  onUploadProgress?: (progress: AxiosProgressEvent) => void
  [field: string]: unknown
}

/** The service's body is `data.data`. */
export interface ApiResponse {
  data: AxiosResponse<unknown>
}
