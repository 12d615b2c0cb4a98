/**
 * Free look-alikes under the names that styles use. They are built into the Android app, since it slants and thickens
 * only typefaces of that kind.
 */
const FILES = {
  'CarmenSans-Thin': 'figtree/300Light/Figtree_300Light',
  'CarmenSans-Regular': 'figtree/400Regular/Figtree_400Regular',
  'CarmenSans-SemiBold': 'figtree/600SemiBold/Figtree_600SemiBold',
  'SFProText-Light': 'inter/300Light/Inter_300Light',
  'SFProText-Regular': 'inter/400Regular/Inter_400Regular',
  'SFProText-Medium': 'inter/500Medium/Inter_500Medium',
  'SFProText-Semibold': 'inter/600SemiBold/Inter_600SemiBold',
  'SFProText-Bold': 'inter/700Bold/Inter_700Bold',
  Futura: 'jost/500Medium/Jost_500Medium',
  // What a page can name besides.
  'Averta-Regular': 'red-hat-display/400Regular/RedHatDisplay_400Regular',
  Bodoni: 'bodoni-moda/400Regular/BodoniModa_400Regular',
  GOTHIC: 'questrial/400Regular/Questrial_400Regular',
  Garamond: 'eb-garamond/400Regular/EBGaramond_400Regular',
  'HelveticaNeue-01': 'arimo/400Regular/Arimo_400Regular',
  'Helvetica Neue': 'arimo/400Regular/Arimo_400Regular',
  'High Tower Text': 'cormorant-garamond/500Medium/CormorantGaramond_500Medium',
  Metropolis: 'montserrat/400Regular/Montserrat_400Regular',
  'OleoScript-Regular': 'oleo-script/400Regular/OleoScript_400Regular',
  Optima: 'marcellus/400Regular/Marcellus_400Regular',
  Quicksand_Bold: 'quicksand/700Bold/Quicksand_700Bold',
  'Raleway-Regular': 'raleway/400Regular/Raleway_400Regular',
  'Times New Roman': 'tinos/400Regular/Tinos_400Regular',
}

export const androidTypefaces = Object.entries(FILES).map(([fontFamily, file]) => ({
  fontFamily,
  fontDefinitions: [{ path: `@expo-google-fonts/${file}.ttf`, weight: Number(/\d+/.exec(file)) }],
}))
