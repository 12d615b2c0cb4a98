/** A browser sets "User-Agent" and "Referer" itself and complains about pages that try. */
export const guardedHeaders = (_headers: Record<string, string>) => ({})
