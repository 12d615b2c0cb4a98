/** The device's IANA time zone, as "Europe/Paris". */
export const getZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone
