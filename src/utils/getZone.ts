export const currentZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone

const zone = currentZone()

/** The IANA time zone that the app's dates are in, as "Europe/Paris": on phones they stay in that of the start. */
export const getZone = () => zone
