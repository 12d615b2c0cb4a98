/** A row was seen when all of it stood still for a moment, once the creator has begun to scroll. */
export const SEEN = { minimumViewTime: 3000, itemVisiblePercentThreshold: 100, waitForInteraction: true }
