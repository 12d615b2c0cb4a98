import { useFonts } from 'expo-font'

/** Loads typefaces, given by name and file, and tells when texts can be drawn; without them the device's own serves. */
export function useTypefaces(files: Record<string, number>) {
  const [loaded, error] = useFonts(files)
  return loaded || error !== null
}
