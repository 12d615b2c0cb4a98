import type { FastifyInstance } from 'fastify'
import type { CreatorCenterItem } from '@/types/home'
import { drawn } from '../pictures/drawings'
import type { Lesson } from '../seed/lessons'
import type { World } from '../world'

/** The lessons for creators; every lesson is a row of pictures. */
export function bootcampService(server: FastifyInstance, world: World) {
  server.get('/kelpa/v1/creator/center', () => ({ data: world.lessons.map(picturesOf) }))
}

function picturesOf({ id, title, colour, piece, pages }: Lesson, index: number): CreatorCenterItem {
  const cover = drawn('lesson', { number: index + 1, title, colour, piece })
  const value = pages.map(({ heading, points }) => drawn('lessonPage', { heading, points, colour, piece }))
  return { id, image: { originalUrl: cover, mediumUrl: cover, largeUrl: { android: { value } } } }
}
