import { useState } from 'react'
import { LayoutAnimation, StyleSheet, View } from 'react-native'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { overviewFooter } from '@/components/overlays/sheetFooter'
import { pt } from '@/core/look/pt'
import { EntryField } from '@/pages/bio/editing/EntryField'
import { FieldButton } from '@/pages/bio/editing/FieldButton'
import { SheetHeading } from '@/pages/bio/editing/SheetHeading'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { editedPage } from '@/store/editor'
import { useAppSelector } from '@/store/rootStore'
import { getInfoData } from '@/utils/template/blockAccessors'
import { AvatarField } from './AvatarField'
import { type ProfileText, profileTexts } from './profileTexts'

interface ProfileSheetProps {
  id?: string
  showSheet: boolean
  onClose: () => void
  /** Opens it again after a picture was cut on a screen of its own. */
  onShow: () => void
}

/** Who the creator is, as her page tells it. */
export function ProfileSheet({ id = 'profileSheet', showSheet, onClose, onShow }: ProfileSheetProps) {
  const { editPage } = usePageEdits()
  const [written, setWritten] = useState<ProfileText>()

  const write = (text?: ProfileText) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setWritten(text)
  }
  const submit = (node: ProfileText['node'], text: string) => {
    write()
    editPage((tree, style) => {
      const changed = getInfoData(style, tree)[node]
      if (changed) changed.props.title = text
    })
  }
  return (
    <CActionSheet
      id={id}
      showSheet={showSheet}
      onClose={() => {
        setWritten(undefined)
        onClose()
      }}
      showFooter
      footerOpt={overviewFooter('Profile', onClose)}
      isEditMode={written !== undefined}
      editModeRender={written && <Writing text={written} onSubmit={text => submit(written.node, text)} />}
      showModeRender={<Overview onWrite={write} onClose={onClose} onShow={onShow} />}
    />
  )
}

function useProfile() {
  const page = useAppSelector(editedPage)
  return { style: page?.parentId ?? 'module7', nodes: getInfoData(page?.parentId, page?.templateOptions) }
}

interface OverviewProps extends Pick<ProfileSheetProps, 'onClose' | 'onShow'> {
  onWrite: (text: ProfileText) => void
}

function Overview({ onWrite, ...sheet }: OverviewProps) {
  const { style, nodes } = useProfile()
  return (
    <View style={styles.overview}>
      <View>
        <SheetHeading title="PROFILE IMAGE" />
        <AvatarField style={style} src={nodes.avatar?.props.src} {...sheet} />
      </View>
      {profileTexts(style).map(text => (
        <FieldButton
          key={text.node}
          title={text.title}
          value={nodes[text.node]?.props.title}
          placeholder={text.placeholder}
          numberOfLines={text.lines}
          style={styles.text}
          onPress={() => onWrite(text)}
        />
      ))}
    </View>
  )
}

function Writing({ text, onSubmit }: { text: ProfileText; onSubmit: (text: string) => void }) {
  const { title, placeholder, limit, lines } = text
  return (
    <EntryField
      title={title}
      placeholder={placeholder}
      value={useProfile().nodes[text.node]?.props.title}
      multiline={lines > 1}
      numberOfLines={lines}
      findFault={typed => (typed.length > limit ? `You can enter up to ${limit} characters.` : '')}
      onSubmit={onSubmit}
    />
  )
}

const styles = StyleSheet.create({
  overview: { paddingHorizontal: pt(32), gap: pt(28) },
  text: { width: pt(686) },
})
