import { useFonts } from 'expo-font'
import { typefaceFiles } from './typefaceFiles'

/** Loads the typefaces of pages, and tells when texts can be drawn; without them the device's own serves. */
export function useTypefaces() {
  const [loaded, error] = useFonts(typefaceFiles)
  return loaded || error !== null
}
