export function useSpokenWait(_: boolean) {}
