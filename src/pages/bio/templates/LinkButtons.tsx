import Lock from 'lucide-react-native/icons/lock-keyhole'
import { StyleSheet, View } from 'react-native'
import { InputButton } from '@/components/buttons/InputButton'
import { TextButton } from '@/components/buttons/TextButton'
import { Icon } from '@/components/pictures/Icon'
import { PlatformIcon } from '@/components/pictures/PlatformIcon'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { pt } from '@/core/look/pt'
import { remChangePt } from '@/core/look/remChangePt'
import { COLORS } from '@/core/look/styles'
import { usePageClick } from '@/core/tracking/usePageClick'
import type { TemplateNode } from '@/types/template'
import { set16ToRgb } from '@/utils/set16ToRgb'
import { getBackgroundImageData, getLinkData } from '@/utils/template/blockAccessors'
import { isDark } from '@/utils/template/darkness'
import { MOST_LINKS } from '@/utils/template/mostItems'
import type { BlockProps } from './blockProps'
import { linkBox } from './linkBox'

interface LinkButtonsProps extends BlockProps {
  /** With a link to change, or without one to add. */
  onPress: (link?: TemplateNode) => void
}

/** The page's link buttons. Visitors see whole titles and a veil over what is locked. */
export function LinkButtons({ moduleName, element, onPress }: LinkButtonsProps) {
  const inPreview = useEditorPreview()
  const click = usePageClick()
  const { children = [], linkGroupStyle = {} } = getLinkData(moduleName, element).linkGroup?.props ?? {}
  const links: TemplateNode[] = children
  const { titleStyle, buttonStyle, backgroundStyle } = linkGroupStyle
  const isCovered = getBackgroundImageData(moduleName, element).backgroundImage?.style?.useFullSceenMode
  const box = linkBox(buttonStyle)
  const ink = isDark(buttonStyle?.backgroundColor) ? COLORS.white : COLORS.weightBlack

  const press = (position: number, link?: TemplateNode) => {
    click('edit_link_area', `link_area.${position}`, { pos: position, type: link ? 'edit' : 'add' })
    onPress(link)
  }

  return (
    <View
      style={[
        styles.block,
        !isCovered && { backgroundColor: set16ToRgb(backgroundStyle?.backgroundColor, backgroundStyle?.opacity) },
      ]}
    >
      {links.map((link, index) => {
        const { _vid, props = {} } = link
        if (!props.title || !props.url) return null
        const isLocked = props.enablePassword && props.lockPassword
        return (
          <InputButton
            key={_vid ?? index}
            title={props.title}
            numberOfLines={inPreview ? undefined : 1}
            onPress={() => press(index + 1, link)}
            textStyle={[styles.title, (props.icon || isLocked) && styles.beside, remChangePt(titleStyle)]}
            style={[styles.link, inPreview ? styles.whole : styles.oneLine, box]}
          >
            {!!props.icon && (
              <View style={styles.icon}>
                <PlatformIcon name={props.icon} size={20} color={ink} />
              </View>
            )}
            {!!isLocked && (
              <View style={inPreview ? [styles.veil, { borderRadius: box.borderRadius }] : styles.badge}>
                <Icon
                  type="image"
                  source={Lock}
                  color={inPreview ? COLORS.weightBlack : ink}
                  style={inPreview ? styles.lock : styles.smallLock}
                />
              </View>
            )}
          </InputButton>
        )
      })}
      {!inPreview && links.length < MOST_LINKS && (
        <TextButton
          title="+ Links"
          color="light"
          onPress={() => press(links.length + 1)}
          style={[box, !!box.borderWidth && styles.dashed]}
          textStyle={remChangePt(titleStyle)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { width: '100%', padding: pt(24), alignItems: 'center' },
  link: { marginBottom: pt(16) },
  oneLine: { height: pt(72) },
  whole: { paddingVertical: pt(16) },
  title: { flex: 1, minWidth: 0, fontSize: pt(24), lineHeight: pt(34), textAlign: 'center', marginHorizontal: pt(40) },
  beside: { marginHorizontal: pt(76) },
  icon: { position: 'absolute', left: pt(26) },
  badge: { position: 'absolute', right: pt(6) },
  smallLock: { width: pt(36), height: pt(36) },
  veil: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(221, 221, 221, 0.9)',
  },
  lock: { width: pt(35), height: pt(35) },
  dashed: { borderStyle: 'dashed' },
})
