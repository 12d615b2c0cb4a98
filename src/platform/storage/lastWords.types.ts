export interface LastWords {
  /** Asks for a text when the page closes; an empty one is not kept. */
  onClose(say: () => string): void
  /** What was said at the last close, once. */
  take(): string
}
