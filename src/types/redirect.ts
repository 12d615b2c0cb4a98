/** Where a creator sends all visitors of her page for a while. Empty texts are not set. */
export interface BioRedirectRecord {
  redirectUrl: string
  /** Milliseconds since 1970, less the offset of the zone. */
  startTime: string
  endTime: string
  /** `value` of a time-zone entry. */
  timezone: string
}
