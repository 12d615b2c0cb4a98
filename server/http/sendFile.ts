import { Resvg } from '@resvg/resvg-js'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { lettering, outlined } from '../pictures/outlines'
import type { StoredFile } from '../world'
import { notFound } from './refusals'

const DRAWING = 'image/svg+xml'

/** Browsers ask for drawings by name; phones can't measure, crop or save them and get pixels instead. */
export function sendFile(file: StoredFile | undefined, request: FastifyRequest, reply: FastifyReply) {
  if (!file) throw notFound('This file')
  reply.headers({ 'Cache-Control': 'max-age=600', Vary: 'Accept, Origin' })

  if (file.type !== DRAWING) return reply.type(file.type).send(file.content)
  const drawing = file.content.toString()
  if (request.headers.accept?.includes(DRAWING)) return reply.type(DRAWING).send(outlined(drawing))
  return reply.type('image/png').send(new Resvg(drawing, lettering).render().asPng())
}
