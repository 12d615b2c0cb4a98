import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light'
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular'
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold'
import { loadAsync } from 'expo-font'

/** Loads free look-alikes under the names that styles use. iOS draws its own system face and Futura. */
export const loadFonts = () =>
  loadAsync({
    'CarmenSans-Thin': Figtree_300Light,
    'CarmenSans-Regular': Figtree_400Regular,
    'CarmenSans-SemiBold': Figtree_600SemiBold,
  })
