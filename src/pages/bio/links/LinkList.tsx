import { StyleSheet, Text, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { Switch } from '@/components/fields/Switch'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showMention } from '@/core/messages/showMention'
import { SheetHeading } from '@/pages/bio/editing/SheetHeading'
import { SortableNodes } from '@/pages/bio/editing/SortableNodes'
import { editedPage } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { TemplateNode } from '@/types/template'
import { getLinkData, getLinkSwitch } from '@/utils/template/blockAccessors'
import { MOST_LINKS } from '@/utils/template/mostItems'
import { useLinkEdits } from './useLinkEdits'

const NO_LINKS: TemplateNode[] = []

interface LinkListProps {
  onAdd: () => void
  onOpen: (link: TemplateNode) => void
}

/** All links of the page, and whether it shows them. */
export function LinkList({ onAdd, onOpen }: LinkListProps) {
  const dispatch = useAppDispatch()
  const { changeLinks, showLinks } = useLinkEdits()
  const page = useAppSelector(editedPage)
  const links: TemplateNode[] =
    getLinkData(page?.parentId, page?.templateOptions).linkGroup?.props?.children ?? NO_LINKS

  const add = () => {
    if (links.length < MOST_LINKS) onAdd()
    else void dispatch(showMention({ mentionText: `Maximum ${MOST_LINKS} links allowed`, isUrgent: true }))
  }

  return (
    <View style={styles.list}>
      <SheetHeading title="TURN ON / OFF LINKS" />
      <View style={styles.switch}>
        <Text style={styles.text}>Links</Text>
        <Switch
          accessibilityLabel="Show the links"
          value={getLinkSwitch(page?.parentId, page?.templateOptions)}
          onValueChange={showLinks}
        />
      </View>
      <SheetHeading title="ADD LINKS" desc="Share your links with your audience." />
      <SortableNodes
        nodes={links}
        textOf={({ props }) => props.title}
        maxHeight={pt(872)}
        question="Delete this link?"
        onOpen={onOpen}
        onChange={changeLinks}
      />
      <TextButton
        accessibilityLabel="Add a link"
        title="+"
        color="black"
        onPress={add}
        style={styles.add}
        textStyle={styles.plus}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { flexShrink: 1, paddingHorizontal: pt(32) },
  switch: {
    height: pt(80),
    marginTop: pt(16),
    marginBottom: pt(36),
    paddingHorizontal: pt(28),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: pt(1),
    borderRadius: pt(8),
    borderColor: COLORS.weightBlack,
  },
  text: { ...FONTS.SFProText400, fontSize: pt(28), color: COLORS.weightBlack },
  add: { width: '100%', marginTop: pt(20) },
  plus: { fontSize: pt(40), lineHeight: pt(48) },
})
