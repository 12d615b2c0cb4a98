import { randomUUID } from 'node:crypto'
import multipart from '@fastify/multipart'
import type { FastifyInstance } from 'fastify'
import { imageSize } from 'image-size'
import { HERE } from '../http/addresses'
import { Refusal } from '../http/refusals'
import { sendFile } from '../http/sendFile'
import { drawn, fileAt, MEDIA } from '../pictures/drawings'
import { VIDEO_STILL } from '../pictures/posts'
import { videoFacts } from '../videos/videoFacts'
import type { World } from '../world'

const LARGEST_VIDEO = 200 * 1024 * 1024

/** Takes the creators' pictures and videos. */
export function mediaStoreService(server: FastifyInstance, world: World) {
  server.register(multipart, { limits: { fileSize: LARGEST_VIDEO } })

  server.post('/paas/s3/object/kelpa-downloads', async request => {
    const upload = await request.file()
    if (!upload) throw new Refusal(101, 'There is no file in this upload.')
    const content = await upload.toBuffer()
    const name = `${randomUUID()}-${upload.filename.replace(/[^\w.-]/g, '_')}`
    const size = sizeOfPicture(content)
    world.files.set(name, { type: size ? `image/${size.type}` : 'video/mp4', content })

    const { width, height, duration } = { ...VIDEO_STILL, duration: 12, ...(size ?? videoFacts(content)) }
    return {
      data: {
        path: `${HERE}${MEDIA}/${name}`,
        name,
        domain: request.host,
        scheme: request.protocol,
        width,
        height,
        expand: { width, height, ...(!size && { duration, cover: stills(content.length, width, height) }) },
      },
    }
  })
}

/** Pictures of all kinds come marked as PNG, so only their content tells what they are. */
function sizeOfPicture(content: Buffer) {
  try {
    const { width, height, type, orientation = 1 } = imageSize(content)
    // Phones store an upright photo lying on its side.
    return orientation > 4 ? { width: height, height: width, type } : { width, height, type }
  } catch {
    return undefined
  }
}

/** Nothing here can decode a video: its frames are drawn, in its own proportions. */
const stills = (seed: number, width: number, height: number) =>
  [0, 1, 4].map((scene, index) => ({
    Url: drawn('post', { number: scene + 9 * (seed % 7), height: Math.round((VIDEO_STILL.width * height) / width) }),
    Width: width,
    Height: height,
    CaptureTime: index * 4,
  }))

/** Every picture, drawn or uploaded, for anybody. */
export function pictureService(server: FastifyInstance, world: World) {
  server.get(`${MEDIA}/*`, (request, reply) => sendFile(fileAt(request.url, world), request, reply))
}
