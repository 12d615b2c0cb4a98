import { Platform, type TextStyle } from 'react-native'
import { pt, WINDOW } from './pt'

export const COLORS = {
  black: '#1E1F20',
  black2: '#222222',
  black3: '#444444',
  black4: '#333333',
  weightBlack: '#000000',
  white: '#FFFFFF',
  lightGray: '#ABAFB8',
  gray: '#BEC1D2',
  gary2: '#F7F7F7',
  gary3: '#D9D9D9',
  gary4: '#999999',
  gray5: '#EEEEEE',
  gray6: '#DDDDDD',
  gray7: '#F7F7F7',
  gray8: '#F2F2F2',
  gray9: '#F5F5F5',
  gray10: '#FAFAFA',
  gray11: '#CCCCCC',
  gary12: '#E9E9E9',
  gray13: '#F1F2F5',
  gray14: '#666666',
  gray15: '#F8F8F8',
  light1: '#f2f2f2',
  light2: '#8c8c8c',
  /** Everybody can read it on white. */
  red: '#E60000',
  pink: '#F6E7FB',
  purple: '#E3E1FC',
  purple2: '#5D72FA',
  accountBack: '#f1f2f5',
  christmasColor: '#D70015',
  green: '#1BC663',
  yellow: '#FFAA2B',
} as const

/** Named steps of one kind, as in `padding24`, each scaled to the device. */
const steps = <Kind extends string, Step extends number>(kind: Kind, ...lengths: Step[]) =>
  Object.fromEntries(lengths.map(length => [`${kind}${length}`, pt(length)])) as Record<`${Kind}${Step}`, number>

export const SIZES = {
  base: 20,
  font: 14,
  radius: 12,
  padding: 24,
  navTitle: 25,
  h1: 30,
  h2: 22,
  h3: 16,
  h4: 14,
  h5: 12,
  body1: 30,
  body2: 20,
  body3: 16,
  body4: 14,
  body5: 12,
  width: WINDOW.width,
  height: WINDOW.height,
  coverWidth: pt(570),
  coverHeight: pt(1050),
  smallcoverHeight: pt(1050),
  moduleCoverImageWidth: pt(686),
  moduleCoverImageHeight: pt(828),
  iconWidth: pt(48),
  iconHeight: pt(48),
  width88: pt(88),
  height88: pt(88),
  ...steps(
    'padding',
    ...[4, 6, 7, 8, 10, 12, 16, 18, 19, 20, 22, 24, 26, 28, 30, 32, 34, 35, 36, 40, 42, 44, 48, 52, 64, 68, 79],
    ...[88, 89, 108, 120, 180, 220],
  ),
  ...steps(
    'margin',
    ...[3, 4, 5, 6, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 19, 20, 21, 22, 24, 25, 27, 28, 30, 32, 34, 35, 36, 38],
    ...[40, 42, 43, 44, 46, 48, 49, 50, 52, 56, 59, 60, 62, 64, 67, 68, 72, 78, 80, 84, 88, 100, 108, 120, 165, 484],
  ),
  ...steps('lineHeight', 24, 28, 30, 32, 34, 36, 40, 44, 46, 48, 55, 56, 68, 82),
  ...steps('fontSize', 16, 18, 20, 22, 24, 26, 28, 30, 32, 34, 36, 40, 44, 48, 50, 52, 80),
}

/** The system's own face on iOS; the others have a look-alike, which Android knows by one name for each weight. */
const systemFace = (fontFamily: string, fontWeight: TextStyle['fontWeight']): TextStyle =>
  Platform.OS === 'android' ? { fontFamily } : { fontFamily: 'System', fontWeight }

export const FONTS = {
  navTitle: { fontFamily: 'CarmenSans-Thin', fontSize: SIZES.navTitle },
  largeTitleBold: { fontFamily: 'CarmenSans-SemiBold', fontSize: SIZES.h2 },
  h1: { fontSize: SIZES.h1, lineHeight: 36 },
  h2: { fontFamily: 'CarmenSans-SemiBold', fontSize: SIZES.h2, lineHeight: 30 },
  h3: { fontFamily: 'CarmenSans-SemiBold', fontSize: SIZES.h3, lineHeight: 22 },
  h4: { fontFamily: 'CarmenSans-SemiBold', fontSize: SIZES.h4, lineHeight: 22 },
  h5: { fontSize: SIZES.h5, lineHeight: 22 },
  body1: { fontFamily: 'CarmenSans-Regular', fontSize: SIZES.body1, lineHeight: 36 },
  body2: { fontFamily: 'CarmenSans-Regular', fontSize: SIZES.body2, lineHeight: 30 },
  body3: { fontFamily: 'CarmenSans-Regular', fontSize: SIZES.body3, lineHeight: 22 },
  body4: { fontFamily: 'CarmenSans-Regular', fontSize: SIZES.body4, lineHeight: 22 },
  body5: { fontFamily: 'CarmenSans-Regular', fontSize: SIZES.body5, lineHeight: 22 },
  SFProText300: systemFace('SFProText-Light', '300'),
  SFProText400: systemFace('SFProText-Regular', '400'),
  SFProText500: systemFace('SFProText-Medium', '500'),
  SFProText600: systemFace('SFProText-Semibold', '600'),
  SFProText700: systemFace('SFProText-Bold', '700'),
  SFProText300Italic: { ...systemFace('SFProText-Light', '300'), fontStyle: 'italic' } as TextStyle,
  Futura500: { fontFamily: 'Futura' },
}

export const STYLE_CONSTANTS = { FONTS, COLORS, SIZES }
