export function useSpoken(_: string | false | undefined) {}
