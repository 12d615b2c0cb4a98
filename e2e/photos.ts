import type { Page } from '@playwright/test'

/** A photo in which each place has a colour of its own: red grows to the right, green downwards. */
export async function takePhoto(page: Page, width: number, height: number, { lying = false } = {}) {
  const data = await page.evaluate(
    ([width, height]) => {
      const canvas = document.createElement('canvas')
      Object.assign(canvas, { width, height })
      const paint = canvas.getContext('2d')
      if (!paint) throw new Error('nothing to paint on')
      paint.globalCompositeOperation = 'lighter'
      for (const [colour, right, bottom] of [
        ['#f00', width, 0],
        ['#0f0', 0, height],
      ] as const) {
        const growth = paint.createLinearGradient(0, 0, right, bottom)
        growth.addColorStop(0, '#000')
        growth.addColorStop(1, colour)
        paint.fillStyle = growth
        paint.fillRect(0, 0, width, height)
      }
      return canvas.toDataURL('image/jpeg', 0.95)
    },
    [width, height] as const,
  )
  const file = Buffer.from(data.split(',')[1] ?? '', 'base64')
  const buffer = lying ? Buffer.concat([file.subarray(0, 2), LYING, file.subarray(2)]) : file
  return { name: 'photo.jpg', mimeType: 'image/jpeg', buffer }
}

/** What a phone held upright writes into its photos: they have to be turned by a quarter. */
const LYING = Buffer.from('ffe1002245786966000049492a00080000000100120103000100000006000000000000000000', 'hex')

interface Area {
  x: number
  y: number
  width: number
  height: number
}

/** Red and green at nine places all over a picture, or over a part of it. */
export function coloursOf(page: Page, picture: Buffer, part?: Area) {
  return page.evaluate(
    async ([data, part]) => {
      const image = new Image()
      image.src = `data:;base64,${data}`
      await image.decode()
      const { x, y, width, height } = part ?? { x: 0, y: 0, width: image.naturalWidth, height: image.naturalHeight }
      const canvas = document.createElement('canvas')
      Object.assign(canvas, { width: image.naturalWidth, height: image.naturalHeight })
      const paint = canvas.getContext('2d')
      paint?.drawImage(image, 0, 0)
      const steps = [0.1, 0.5, 0.9]
      return steps.flatMap(down =>
        steps.flatMap(across => {
          const pixel = paint?.getImageData(Math.floor(x + across * width), Math.floor(y + down * height), 1, 1)
          return [...(pixel?.data ?? [])].slice(0, 2)
        }),
      )
    },
    [picture.toString('base64'), part] as const,
  )
}
