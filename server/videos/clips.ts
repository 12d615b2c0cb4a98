import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { HERE } from '../http/addresses'
import { MEDIA } from '../pictures/drawings'
import type { StoredFile } from '../world'

const names = ['dress', 'shoes'] as const

/** Short videos that creators have posted elsewhere. */
export const clipFiles = names.map((name): [string, StoredFile] => [
  `${name}.mp4`,
  { type: 'video/mp4', content: readFileSync(join(__dirname, `${name}.mp4`)) },
])

export const clip = (number: number) => `${HERE}${MEDIA}/${names[number % names.length]}.mp4`
