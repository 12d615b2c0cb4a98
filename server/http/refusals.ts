import type { Envelope, ErrorBody } from '@/types/common'

/** Thrown by a service to refuse a request; the app shows its message. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
    readonly status = 400,
    readonly details: unknown[] = [],
  ) {
    super(message)
  }

  get body(): ErrorBody {
    return { code: this.code, message: this.message, error: this.message, details: this.details }
  }
}

export const notFound = (what: string) => new Refusal(5, `${what} was not found.`, 404)

/** The account service's answers; it refuses most things with status 200 and a code. */
export const success = <Data>(data: Data): Envelope<Data> => ({ meta: { code: 0, message: '' }, data })
export const refusal = (code: number, message: string): Envelope => ({ meta: { code, message }, data: {} })
