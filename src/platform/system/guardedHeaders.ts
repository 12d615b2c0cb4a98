/** Headers that only an app may set: "User-Agent" and "Referer". */
export const guardedHeaders = (headers: Record<string, string>) => headers
