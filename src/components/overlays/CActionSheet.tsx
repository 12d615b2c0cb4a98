import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useState } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { Flex } from '@/components/Flex'
import { lazyPart } from '@/components/screens/lazyPart'
import { useCoverAtChange } from '@/core/lastTap'
import { IS_SHORT, pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'
import { showMention } from '@/core/messages/showMention'
import { TallContent } from '@/platform/views/TallContent'
import type { postModalSlice } from '@/store/modal'
import { rootStore, useAppSelector } from '@/store/rootStore'
import { CModal } from './CModal'
import type { SheetProps } from './Sheet'
import { useOpened } from './useOpened'

const Sheet = lazyPart(
  () => import('./Sheet').then(m => m.Sheet),
  ({ open, onClose }) => {
    if (!open) return
    onClose?.()
    void rootStore.dispatch(showMention({ mentionText: 'No Internet Connection', mentionId: 'App' }))
  },
)

export interface CActionSheetHandle {
  openSheet: () => void
  hideSheet: () => void
}

/** A text to press, or an icon. */
type FooterSide =
  { title: string; titleStyle?: StyleProp<TextStyle>; onPress?: () => void } | ComponentProps<typeof IconButton>

interface FooterOptions {
  footerLeft?: FooterSide
  footerTitle?: string
  footerRight?: FooterSide
  footerStyle?: StyleProp<ViewStyle>
}

type PostModal = ReturnType<typeof postModalSlice.getInitialState>

interface CActionSheetProps extends Omit<SheetProps, 'open' | 'children'> {
  id: string
  /** Opens and closes the sheet; without it only the handle does. */
  showSheet?: boolean
  cRef?: Ref<CActionSheetHandle>
  showModeRender?: ReactNode
  /** Takes the place of `showModeRender` and the footer while `isEditMode` is on. */
  editModeRender?: ReactNode
  isEditMode?: boolean
  showFooter?: boolean
  footerOpt?: FooterOptions
  /** Shows the alert of the `modal` state while its field `modalIsVisibleKey` is true. */
  isNeedAlert?: boolean
  modalIsVisibleKey?: keyof PostModal
  /** Of what the sheet holds. */
  sheetStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The app's bottom sheet. What it holds is built when it first opens, and keeps what was typed from then on. */
export function CActionSheet({
  showSheet = false,
  cRef,
  showModeRender,
  editModeRender,
  isEditMode = false,
  showFooter,
  footerOpt = {},
  isNeedAlert,
  modalIsVisibleKey,
  sheetStyle,
  onClose,
  children,
  ...sheet
}: CActionSheetProps) {
  const { bottom } = useSafeAreaInsets()
  const [open, setOpen] = useState(showSheet)
  useLayoutEffect(() => setOpen(showSheet), [showSheet])
  useImperativeHandle(cRef, () => ({ openSheet: () => setOpen(true), hideSheet: () => setOpen(false) }), [])

  // another view of the sheet may have another button at the same place
  useCoverAtChange(isEditMode || footerOpt.footerTitle)

  if (!useOpened(open)) return null

  const hasFooter = showFooter && !isEditMode
  return (
    <Sheet
      accessibilityLabel={footerOpt.footerTitle || undefined}
      {...sheet}
      open={open}
      onClose={() => {
        setOpen(false)
        onClose?.()
      }}
    >
      {children}
      <TallContent style={[{ paddingBottom: hasFooter ? pt(24) : Math.max(pt(24), bottom) }, sheetStyle]}>
        {isEditMode ? editModeRender : showModeRender}
      </TallContent>
      {hasFooter && <SheetFooter key={footerOpt.footerTitle} {...footerOpt} />}
      {isNeedAlert && <SheetAlert visibleKey={modalIsVisibleKey} />}
    </Sheet>
  )
}

function SheetFooter({ footerLeft, footerTitle, footerRight, footerStyle }: FooterOptions) {
  return (
    <View style={[styles.footer, footerStyle]}>
      <Flex style={styles.footerRow}>
        <Side side={footerLeft} />
        <Text style={styles.footerTitle}>{footerTitle}</Text>
        <Side side={footerRight} />
      </Flex>
    </View>
  )
}

function Side({ side }: { side?: FooterSide }) {
  if (!side) return <View style={styles.side} />
  if ('title' in side)
    return (
      <DefaultButton onPress={side.onPress}>
        <Text style={side.titleStyle}>{side.title}</Text>
      </DefaultButton>
    )
  return <IconButton type="font" size={pt(40)} {...side} style={[styles.side, side.style]} />
}

function SheetAlert({ visibleKey }: { visibleKey?: keyof PostModal }) {
  const alert = useAppSelector(state => state.modal.modalOpt)
  const isVisible = useAppSelector(state => visibleKey !== undefined && state.modal[visibleKey] === true)
  return <CModal isView isVisible={isVisible} {...alert} />
}

const styles = StyleSheet.create({
  footer: { height: pt(IS_SHORT ? 88 : 148), borderTopWidth: pt(1), borderColor: '#ccc' },
  footerRow: {
    flex: 1,
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    paddingHorizontal: pt(32),
    marginTop: pt(22),
  },
  footerTitle: { ...FONTS.SFProText500, fontSize: pt(28), lineHeight: pt(34), color: '#000000' },
  side: { width: pt(40), height: pt(40) },
})
