import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { CActionSheet, type CActionSheetHandle } from '@/components/overlays/CActionSheet'
import { CModal } from '@/components/overlays/CModal'
import { LoadingToast } from '@/components/overlays/LoadingToast'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { showMention } from '@/core/messages/showMention'
import { showModal } from '@/core/messages/showModal'
import { useAppDispatch } from '@/store/rootStore'
import { GallerySection } from './GallerySection'

const ROWS = Array.from({ length: 40 }, (_, place) => `Row ${place + 1}`)

export function OverlayGallery() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const [sheet, setSheet] = useState(false)
  const [dialog, setDialog] = useState(false)
  const [loading, setLoading] = useState(false)
  const [editing, setEditing] = useState(false)
  const [help, setHelp] = useState(false)
  const list = useRef<CActionSheetHandle>(null)

  const toast = () => dispatch(showMention({ mentionText: 'Link copied to clipboard.' }))
  const load = () => {
    setLoading(true)
    setTimeout(() => setLoading(false), 1500)
  }
  const ask = () =>
    showModal({
      title: 'Leaving?',
      desc: 'Changes you made will not be saved.',
      cancelText: 'Nope',
      okText: 'Sure',
    })

  const buttons = (
    <>
      <TextButton title="Sheet" size="small" color="black" onPress={() => setSheet(true)} />
      <TextButton title="List sheet" size="small" color="black" onPress={() => list.current?.openSheet()} />
      <TextButton title="Tall sheet" size="small" color="black" onPress={() => setHelp(true)} />
      <TextButton title="Dialog" size="small" color="black" onPress={() => setDialog(true)} />
      <TextButton title="Alert" size="small" color="black" onPress={ask} />
      <TextButton title="Toast" size="small" color="black" onPress={toast} />
      <TextButton title="Loading" size="small" color="black" onPress={load} />
    </>
  )

  return (
    <GallerySection title="Sheets, dialogs, alerts and toasts">
      {buttons}
      <CActionSheet
        id="gallery"
        accessibilityLabel="Everything over a sheet"
        showSheet={sheet}
        onClose={() => setSheet(false)}
        isEditMode={editing}
        editModeRender={<TextButton title="Back" color="light" onPress={() => setEditing(false)} />}
        showModeRender={
          <View style={styles.sheet}>
            {buttons}
            <TextButton title="Edit" size="small" color="light" onPress={() => setEditing(true)} />
            <TextButton
              title="Next page"
              size="small"
              color="light"
              onPress={() => navigation.navigate('OtherStack')}
            />
            <TextButton
              title="Close, ask"
              size="small"
              color="light"
              onPress={() => {
                setSheet(false)
                ask()
              }}
            />
          </View>
        }
        showFooter
        footerOpt={{
          footerTitle: 'SHEET',
          footerRight: { accessibilityLabel: 'Done', name: 'checkmark', size: pt(40), onPress: () => setSheet(false) },
        }}
      />
      <CActionSheet
        id="galleryList"
        cRef={list}
        accessibilityLabel="A long list"
        showModeRender={
          <ScrollView tabIndex={0} style={styles.list}>
            {ROWS.map(row => (
              <Text key={row} style={styles.row}>
                {row}
              </Text>
            ))}
          </ScrollView>
        }
      />
      <CActionSheet
        id="galleryHelp"
        accessibilityLabel="More than fits"
        showSheet={help}
        onClose={() => setHelp(false)}
        sheetStyle={styles.sheet}
        showModeRender={
          <>
            <Text style={styles.help}>
              {'A sheet grows with what it holds, and scrolls when that is too much. '.repeat(60)}
            </Text>
            <TextButton title="I have read it all" color="black" onPress={() => setHelp(false)} />
          </>
        }
      />
      <CModal
        isVisible={dialog}
        slideFrom="bottom"
        swipeDirection={['down', 'up']}
        onSwipeOut={() => setDialog(false)}
        title="Delete this link?"
        desc={[{ text: 'It will disappear from your page.' }, { text: 'You can add it again.' }]}
        btns={[
          { text: 'Cancel', onPress: () => setDialog(false) },
          { text: 'Delete', positive: true, onPress: () => setDialog(false) },
        ]}
      />
      <LoadingToast modal visible={loading} />
    </GallerySection>
  )
}

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: pt(24), paddingHorizontal: pt(32) },
  help: { fontSize: pt(28), lineHeight: pt(40) },
  list: { maxHeight: pt(900) },
  row: { padding: pt(28), fontSize: pt(28), borderBottomWidth: 1, borderColor: COLORS.gray5 },
})
