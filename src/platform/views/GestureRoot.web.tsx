import { Fragment } from 'react'

/** Gestures need no common root in a browser. */
export const GestureRoot = Fragment
