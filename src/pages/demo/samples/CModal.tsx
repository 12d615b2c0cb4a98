import type { ComponentProps, ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { Dialog } from '@/components/overlays/Dialog'
import { COLORS, FONTS } from '@/core/look/styles'

interface CModalProps
  extends Pick<ComponentProps<typeof Dialog>, 'duration' | 'slideFrom' | 'swipeDirection' | 'onSwipeOut'> {
  isShow?: boolean
  titleContent?: string
  titleStyle?: StyleProp<TextStyle>
  modalContentStyle?: StyleProp<ViewStyle>
  width?: number | `${number}%`
  /** A touch beside it closes it. */
  onClose?: () => void
  children: ReactNode
}

/** A title bar over a white box. */
export function CModal({
  isShow = false,
  titleContent = '',
  titleStyle,
  modalContentStyle,
  width = '50%',
  onClose,
  children,
  ...dialog
}: CModalProps) {
  return (
    <Dialog
      {...dialog}
      visible={isShow}
      accessibilityLabel={titleContent || undefined}
      onTouchOutside={onClose}
      style={{ width }}
    >
      {titleContent !== '' && (
        <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
          {titleContent}
        </Text>
      )}
      <View style={[styles.content, modalContentStyle]}>{children}</View>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  title: { ...FONTS.SFProText600, padding: 16, fontSize: 18, color: COLORS.black2, backgroundColor: COLORS.white },
  content: { padding: 16, backgroundColor: COLORS.white },
})
