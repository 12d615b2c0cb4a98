import { isAxiosError } from 'axios'

/** A request that failed without the transport's saying so. */
export class RequestError extends Error {
  name = 'RequestError'
}

/** A service's "no" in an answer that looks like any other. */
export class Refusal extends RequestError {
  constructor(readonly body: { code: number; message: string }) {
    super(body.message)
  }
}

/** Requests fail in their own ways; every other error is a mistake of ours. */
export const isRequestError = (error: unknown) => isAxiosError(error) || error instanceof RequestError
