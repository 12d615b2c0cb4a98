/** On phones a swipe takes the touch from what lies under the finger. */
export function swallowClick() {}
