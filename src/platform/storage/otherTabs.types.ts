/** Other tabs of a browser keep their state in the same store. */
export interface OtherTabs {
  /** Tells them that the account has changed: they write no more, and start anew. */
  startAnew(): void
  /** Whether one of them has told this page so. */
  areAhead(): boolean
}
