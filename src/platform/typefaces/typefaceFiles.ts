import { Arimo_400Regular } from '@expo-google-fonts/arimo/400Regular'
import { BodoniModa_400Regular } from '@expo-google-fonts/bodoni-moda/400Regular'
import { CormorantGaramond_500Medium } from '@expo-google-fonts/cormorant-garamond/500Medium'
import { EBGaramond_400Regular } from '@expo-google-fonts/eb-garamond/400Regular'
import { Marcellus_400Regular } from '@expo-google-fonts/marcellus/400Regular'
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular'
import { OleoScript_400Regular } from '@expo-google-fonts/oleo-script/400Regular'
import { Questrial_400Regular } from '@expo-google-fonts/questrial/400Regular'
import { Quicksand_700Bold } from '@expo-google-fonts/quicksand/700Bold'
import { Raleway_400Regular } from '@expo-google-fonts/raleway/400Regular'
import { RedHatDisplay_400Regular } from '@expo-google-fonts/red-hat-display/400Regular'
import { Tinos_400Regular } from '@expo-google-fonts/tinos/400Regular'
import { Platform } from 'react-native'

// Free look-alikes of the typefaces that a page can name, under the device's names. Futura is there from the start.
// Android has its own list: androidTypefaces.ts.

const everywhere = {
  'Averta-Regular': RedHatDisplay_400Regular,
  Bodoni: BodoniModa_400Regular,
  Garamond: EBGaramond_400Regular,
  'High Tower Text': CormorantGaramond_500Medium,
  Metropolis: Montserrat_400Regular,
}

/** iOS has the others itself. */
export const typefaceFiles: Record<string, number> = Platform.select({
  ios: {
    ...everywhere,
    'Century Gothic': Questrial_400Regular,
    'Oleo Script': OleoScript_400Regular,
    Quicksand: Quicksand_700Bold,
    Raleway: Raleway_400Regular,
  },
  default: {
    ...everywhere,
    GOTHIC: Questrial_400Regular,
    'HelveticaNeue-01': Arimo_400Regular,
    'Helvetica Neue': Arimo_400Regular,
    'OleoScript-Regular': OleoScript_400Regular,
    Optima: Marcellus_400Regular,
    Quicksand_Bold: Quicksand_700Bold,
    'Raleway-Regular': Raleway_400Regular,
    'Times New Roman': Tinos_400Regular,
  },
})
