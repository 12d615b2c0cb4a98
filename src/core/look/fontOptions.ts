import { Platform } from 'react-native'

/** Each of Android's typefaces is one file with a name of its own; the browser follows Android. */
const device = (android: string, ios: string) => (Platform.OS === 'ios' ? ios : android)

/** The typefaces that a page can have: `settingToWeb` is the name that is stored, `font` the device's. */
export const fontOptions = [
  { label: 'Averta regular', settingToWeb: 'Averta-Regular', font: 'Averta-Regular' },
  { label: 'Bodoni', settingToWeb: 'Bodoni', font: 'Bodoni' },
  { label: 'Century Gothic', settingToWeb: 'Century Gothic', font: device('GOTHIC', 'Century Gothic') },
  { label: 'Futura', settingToWeb: 'Futura', font: 'Futura' },
  { label: 'Garamond', settingToWeb: 'Garamond', font: 'Garamond' },
  { label: 'Helvetica Neue', settingToWeb: 'Helvetica Neue', font: device('HelveticaNeue-01', 'Helvetica Neue') },
  { label: 'High Tower', settingToWeb: 'High Tower', font: 'High Tower Text' },
  { label: 'Metropolis', settingToWeb: 'Metropolis', font: 'Metropolis' },
  { label: 'Oleo Script', settingToWeb: 'OleoScript', font: device('OleoScript-Regular', 'Oleo Script') },
  { label: 'Optima', settingToWeb: 'Optima', font: 'Optima' },
  { label: 'Quicksand', settingToWeb: 'Quicksand', font: device('Quicksand_Bold', 'Quicksand') },
  { label: 'Raleway', settingToWeb: 'Raleway', font: device('Raleway-Regular', 'Raleway') },
  { label: 'Times New Roman', settingToWeb: 'Times New Roman', font: 'Times New Roman' },
]
