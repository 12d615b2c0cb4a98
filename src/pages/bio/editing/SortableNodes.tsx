import GripVertical from 'lucide-react-native/icons/grip-vertical'
import Trash from 'lucide-react-native/icons/trash-2'
import type { ReactNode } from 'react'
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { DragSort } from '@/components/lists/DragSort'
import { Icon } from '@/components/pictures/Icon'
import { showDragFeedback } from '@/core/haptics'
import { IS_SHORT, pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showModal } from '@/core/messages/showModal'
import { spokenButton } from '@/platform/screenReader/spoken'
import type { TemplateNode } from '@/types/template'

interface SortableNodesProps {
  nodes: TemplateNode[]
  textOf: (node: TemplateNode) => string
  iconOf?: (node: TemplateNode) => ReactNode
  /** Beyond it they scroll, on a short phone earlier. */
  maxHeight: number
  /** Asked before one is deleted. */
  question: string
  onOpen: (node: TemplateNode) => void
  /** Gets what to do to the nodes as they are by then: others may have come while one was dragged or asked about. */
  onChange: (change: (nodes: TemplateNode[]) => TemplateNode[]) => void
}

const inOrderOf = (sorted: TemplateNode[]) => {
  const positionOf = ({ _vid }: TemplateNode) => {
    const place = sorted.findIndex(node => node._vid === _vid)
    return place < 0 ? sorted.length : place
  }
  return (nodes: TemplateNode[]) => [...nodes].sort((one, other) => positionOf(one) - positionOf(other))
}

/** Links or accounts of the page, to open, to delete and to drag into a new order. */
export function SortableNodes({ nodes, textOf, iconOf, maxHeight, question, onOpen, onChange }: SortableNodesProps) {
  const askToDelete = (node: TemplateNode) =>
    showModal({
      title: question,
      desc: 'This action cannot be undone.',
      cancelText: 'Nope',
      okText: 'Sure',
      onOk: () => {
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
        onChange(now => now.filter(({ _vid }) => _vid !== node._vid))
      },
      cancelableOptions: { cancelable: true },
    })

  return (
    <View style={[styles.list, { maxHeight: IS_SHORT ? maxHeight - 2 * (ROW.height + GAP) : maxHeight }]}>
      <DragSort
        dataSource={nodes}
        parentWidth={ROW.width}
        childrenWidth={ROW.width}
        childrenHeight={ROW.height}
        marginChildrenTop={GAP / 2}
        marginChildrenBottom={GAP / 2}
        maxScale={1}
        keyExtractor={node => node._vid ?? ''}
        onDragStart={showDragFeedback}
        onDataChange={sorted => onChange(inOrderOf(sorted))}
        onClickItem={(_, node) => onOpen(node)}
        renderItem={node => (
          <View style={styles.row}>
            <Icon type="image" source={GripVertical} color={COLORS.gray14} style={styles.grip} />
            {iconOf?.(node)}
            <View {...spokenButton} style={styles.text}>
              <Text numberOfLines={1} style={styles.title}>
                {textOf(node)}
              </Text>
            </View>
            <IconButton
              accessibilityLabel={`Delete ${textOf(node)}`}
              type="image"
              source={Trash}
              style={styles.delete}
              onPress={() => askToDelete(node)}
            />
          </View>
        )}
      />
    </View>
  )
}

const ROW = { width: pt(686), height: pt(74) }
const GAP = pt(40)

const styles = StyleSheet.create({
  list: { flexShrink: 1 },
  row: { ...ROW, flexDirection: 'row', alignItems: 'center', gap: pt(16), backgroundColor: COLORS.white },
  grip: { width: pt(32), height: pt(32) },
  text: {
    flex: 1,
    height: '100%',
    justifyContent: 'center',
    paddingHorizontal: pt(28),
    borderRadius: pt(8),
    backgroundColor: COLORS.gary2,
  },
  title: { ...FONTS.SFProText400, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  delete: { width: pt(40), height: pt(40) },
})
