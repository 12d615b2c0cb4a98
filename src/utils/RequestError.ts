import { isAxiosError } from 'axios'

/** A request that failed without the transport's saying so. */
export class RequestError extends Error {
  name = 'RequestError'
}

/** Requests fail in their own ways; every other error is a mistake of ours. */
export const isRequestError = (error: unknown) => isAxiosError(error) || error instanceof RequestError
