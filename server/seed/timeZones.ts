/** Their order is fixed: pages keep the number of the place, starting with 1. */
const zones = [
  'America/New_York',
  'UTC',
  'Asia/Tokyo',
  'America/Chicago',
  'America/Denver',
  'America/Los_Angeles',
  'America/Anchorage',
  'Pacific/Honolulu',
  'America/Toronto',
  'America/Mexico_City',
  'America/Sao_Paulo',
  'Europe/London',
  'Europe/Berlin',
  'Europe/Athens',
  'Europe/Istanbul',
  'Africa/Lagos',
  'Africa/Johannesburg',
  'Asia/Dubai',
  'Asia/Kolkata',
  'Asia/Bangkok',
  'Asia/Singapore',
  'Australia/Sydney',
  'Pacific/Auckland',
]

export const timeZones = zones.map((tz, index) => ({
  value: `${index + 1}`,
  tz,
  label: tz.split('/').at(-1)?.replaceAll('_', ' '),
}))
