import { Platform, type TextStyle } from 'react-native'
import type { TemplateNode } from '@/types/template'
import { record } from '@/utils/read'
import { fontOptions } from './fontOptions'

/** What the device draws of a node's web style; sizes and places are the views' own. */
export function remChangePt(style: TemplateNode['style']): TextStyle {
  const {
    fontSize: _fontSize,
    strokeWidth: _strokeWidth,
    textAlign: _textAlign,
    lineHeight: _lineHeight,
    'line-height': _webLineHeight,
    height: _height,
    fontWeight,
    ...kept
  }: NonNullable<typeof style> = record(style)
  const typeface = fontOptions.find(({ settingToWeb }) => settingToWeb === kept.fontFamily)
  return {
    ...kept,
    ...(Platform.OS === 'ios' && fontWeight !== undefined && { fontWeight }),
    fontFamily: typeface?.font ?? 'Helvetica Neue',
  }
}
