export const TAB_ROLE = 'tab'

export const spokenButton = {}
export const spokenAlone = {}
export const unspoken = {}

export function sayAloud(_: string) {}
export function useSpoken(_: string | false | undefined, _again?: unknown) {}
