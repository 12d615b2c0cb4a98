import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light'
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular'
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold'
import { Inter_300Light } from '@expo-google-fonts/inter/300Light'
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular'
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium'
import { Inter_600SemiBold } from '@expo-google-fonts/inter/600SemiBold'
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold'
import { Jost_500Medium } from '@expo-google-fonts/jost/500Medium'
import { loadAsync } from 'expo-font'
import { Platform } from 'react-native'

/** Free look-alikes under the names that styles use. iOS draws its own system face and Futura. */
const everywhere = {
  'CarmenSans-Thin': Figtree_300Light,
  'CarmenSans-Regular': Figtree_400Regular,
  'CarmenSans-SemiBold': Figtree_600SemiBold,
}

const notOnIos = {
  'SFProText-Light': Inter_300Light,
  'SFProText-Regular': Inter_400Regular,
  'SFProText-Medium': Inter_500Medium,
  'SFProText-Semibold': Inter_600SemiBold,
  'SFProText-Bold': Inter_700Bold,
  'SF Pro Text': Inter_400Regular,
  Futura: Jost_500Medium,
}

export const loadFonts = () => loadAsync(Platform.OS === 'ios' ? everywhere : { ...everywhere, ...notOnIos })
