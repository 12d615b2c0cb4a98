import { Asset } from 'expo-asset'

export function playSound(sound: number) {
  // browsers refuse it until somebody has touched the page
  new Audio(Asset.fromModule(sound).uri).play().catch(() => {})
}
