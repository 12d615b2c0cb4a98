import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/look/styles'
import type { TemplateNode } from '@/types/template'
import { set16ToRgb } from '@/utils/set16ToRgb'
import { getBackgroundImageData } from '@/utils/template/blockAccessors'
import { Image } from './Image'

interface ImageBackgroundProps {
  /** The page's style, such as "module7". */
  moduleName?: string
  /** The page's tree. */
  block?: TemplateNode[]
  children?: ReactNode
}

/** Lies behind a whole bio page: its picture under its tint, or white when only the page's head carries them. */
export function ImageBackgroundCp({ moduleName, block = [], children }: ImageBackgroundProps) {
  const { props, style } = getBackgroundImageData(moduleName, block).backgroundImage ?? {}
  const fullScreen = !!style?.useFullSceenMode
  const tint = fullScreen ? set16ToRgb(style?.backgroundColor, style?.opacity ?? 1) : COLORS.white

  return (
    <View style={styles.page}>
      {fullScreen && !!props?.src && (
        <Image source={{ uri: props.src }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      )}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: tint }]} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
})
