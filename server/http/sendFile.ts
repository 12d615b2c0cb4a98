import { Resvg, renderAsync } from '@resvg/resvg-js'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { lettering, outlined } from '../pictures/outlines'
import type { StoredFile } from '../world'
import { notFound } from './refusals'

const DRAWING = 'image/svg+xml'

/**
 * A copy in the size shown comes in pixels, as photos do: a list full of drawings keeps a browser busy. A whole one
 * stays a drawing for browsers, which ask for drawings by name; phones can't measure, crop or save them.
 */
export async function sendFile(file: StoredFile | undefined, request: FastifyRequest, reply: FastifyReply) {
  if (!file) throw notFound('This file')
  reply.headers({ 'Cache-Control': 'max-age=600', Vary: 'Accept, Origin' })

  if (file.type !== DRAWING) return reply.type(file.type).send(file.content)
  const drawing = file.content.toString()
  const width = Number.parseInt((request.query as { sp?: string }).sp ?? '', 10)
  if (width) return reply.type('image/png').send(await copyOf(drawing, width))
  if (request.headers.accept?.includes(DRAWING)) return reply.type(DRAWING).send(outlined(drawing))
  return reply.type('image/png').send(new Resvg(drawing, lettering).render().asPng())
}

/** Making one takes longer than all else that a list asks for. */
const copies = new Map<string, Promise<Buffer>>()
const MOST_COPIES = 500

function copyOf(drawing: string, width: number) {
  const key = `${width} ${drawing}`
  const copy =
    copies.get(key) ??
    renderAsync(drawing, { ...lettering, fitTo: { mode: 'width', value: width } }).then(picture => picture.asPng())
  copies.delete(key) // the one used last goes last
  copies.set(key, copy)
  for (const oldest of copies.keys()) if (copies.size > MOST_COPIES) copies.delete(oldest)
  return copy
}
