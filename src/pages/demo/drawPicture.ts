/** A picture of the given size without any service. */
export const drawPicture = (width: number, height: number, hue = 15) =>
  `data:image/svg+xml;base64,${btoa(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="hsl(${hue} 70% 80%)"/><circle cx="50%" cy="50%" r="${height / 3}" fill="#f7f2ea"/></svg>`,
  )}`
