import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import type { TemplateNode } from '@/types/template'
import { set16ToRgb } from '@/utils/set16ToRgb'
import { getBackgroundImageData } from '@/utils/template/blockAccessors'

interface InfoBackgroundProps {
  moduleName: string
  element?: TemplateNode[]
  /** Of the tint, where the page doesn't say. */
  opacity?: number
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The page's background behind the profile alone, unless it lies behind the whole page. */
export function InfoBackground({ moduleName, element, opacity = 1, style, children }: InfoBackgroundProps) {
  const { props, style: look = {} } = getBackgroundImageData(moduleName, element).backgroundImage ?? {}
  if (look.useFullSceenMode) return <View style={style}>{children}</View>

  const tint = set16ToRgb(look.backgroundColor, look.opacity ?? opacity)
  return (
    <View style={[style, styles.aboveEdge]}>
      {!!props?.src && <Image source={{ uri: props.src }} resizeMode="cover" style={StyleSheet.absoluteFill} />}
      <View style={[StyleSheet.absoluteFill, { backgroundColor: tint }]} />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  // Where the background ends, the profile must not touch its edge.
  aboveEdge: { paddingBottom: pt(24) },
})
