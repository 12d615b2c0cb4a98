/** Ids are texts everywhere, also where they look like numbers. */
export type Id = string
/** Money travels in whole cents. */
export type Cents = number
/** Seconds since 1970. */
export type Seconds = number

/** The body of the account service's answers; `code` 0 means success. */
export interface Envelope<Data = unknown> {
  meta: { code: number; message: string }
  data: Data
}

/** What the main and the bio service send with a refusal. */
export interface ErrorBody {
  code?: number
  message?: string
  error?: string
  details?: unknown[]
}

export interface Pagination {
  total?: number
  count?: number
  cursor?: string
}

export interface Page<Item> {
  data: Item[]
  pagination?: Pagination
}
