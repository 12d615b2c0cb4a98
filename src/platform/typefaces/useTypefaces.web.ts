import { Asset } from 'expo-asset'
import { typefaceFiles } from './typefaceFiles'

const registered = new Set<string>()

/** Registers the typefaces of pages; the browser loads one by itself when a text is drawn with it. */
export function useTypefaces() {
  for (const [name, file] of Object.entries(typefaceFiles)) {
    if (registered.has(name)) continue
    registered.add(name)
    document.fonts.add(new FontFace(name, `url(${Asset.fromModule(file).uri})`))
  }
  return true
}
