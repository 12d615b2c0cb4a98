import { Resvg, type ResvgRenderOptions } from '@resvg/resvg-js'

const typeface = (family: string, weight: string, file: string) =>
  require.resolve(`@expo-google-fonts/${family}/${weight}/${file}_${weight}.ttf`)

/** Our own, on any machine. */
export const lettering: ResvgRenderOptions = {
  font: {
    loadSystemFonts: false,
    fontFiles: [
      typeface('bodoni-moda', '400Regular', 'BodoniModa'),
      typeface('bodoni-moda', '600SemiBold', 'BodoniModa'),
      typeface('jost', '400Regular', 'Jost'),
      typeface('jost', '600SemiBold', 'Jost'),
    ],
  },
}

/** Turns letters into outlines: within a picture a browser knows only its own typefaces. */
export const outlined = (drawing: string) =>
  drawing.includes('<text') ? new Resvg(drawing, lettering).toString() : drawing
