import { Asset } from 'expo-asset'

const registered = new Set<string>()

/** The browser loads a registered typeface by itself when a text is drawn with it. */
export function useTypefaces(files: Record<string, number>) {
  for (const [name, file] of Object.entries(files)) {
    if (registered.has(name)) continue
    registered.add(name)
    document.fonts.add(new FontFace(name, `url(${Asset.fromModule(file).uri})`))
  }
  return true
}
