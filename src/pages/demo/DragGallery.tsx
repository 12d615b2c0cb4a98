import GripVertical from 'lucide-react-native/icons/grip-vertical'
import Trash from 'lucide-react-native/icons/trash-2'
import { useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { TextButton } from '@/components/buttons/TextButton'
import { DragSort } from '@/components/lists/DragSort'
import { CActionSheet, type CActionSheetHandle } from '@/components/overlays/CActionSheet'
import { Icon } from '@/components/pictures/Icon'
import { showDragFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { GallerySection } from './GallerySection'

export function DragGallery() {
  const [links, setLinks] = useState(['My shop', 'New arrivals', 'Newsletter', 'Contact'])
  const [pressed, setPressed] = useState('')

  const sheet = useRef<CActionSheetHandle>(null)

  const list = (
    <DragSort
      dataSource={links}
      parentWidth={pt(702)}
      childrenWidth={pt(702)}
      childrenHeight={pt(74)}
      marginChildrenBottom={pt(20)}
      maxScale={1}
      keyExtractor={link => link}
      onDragStart={showDragFeedback}
      onDataChange={setLinks}
      onClickItem={(_, link) => setPressed(link)}
      isCanDelete
      deleteView={state => (
        <View style={[styles.zone, state === 2 && styles.hot]}>
          <Text style={styles.zoneText}>{state === 2 ? 'Let go to remove' : 'Drop here to remove'}</Text>
        </View>
      )}
      renderItem={link => (
        <View style={styles.row}>
          <Icon type="image" source={GripVertical} size={pt(32)} />
          <Text style={styles.title}>{link}</Text>
          <IconButton
            accessibilityLabel={`Delete ${link}`}
            type="image"
            source={Trash}
            style={styles.icon}
            onPress={() => setLinks(links.filter(other => other !== link))}
          />
        </View>
      )}
    />
  )

  return (
    <GallerySection title={`Drag into a new order${pressed && `, pressed ${pressed}`}`}>
      {list}
      <TextButton title="Sort sheet" size="small" color="light" onPress={() => sheet.current?.openSheet()} />
      <CActionSheet
        id="galleryLinks"
        accessibilityLabel="Links"
        cRef={sheet}
        sheetStyle={styles.sheet}
        showModeRender={list}
      />
    </GallerySection>
  )
}

const styles = StyleSheet.create({
  sheet: { height: pt(500), paddingHorizontal: pt(24) },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: pt(16), backgroundColor: COLORS.white },
  title: { flex: 1, padding: pt(20), fontSize: pt(28), backgroundColor: COLORS.gary2 },
  icon: { width: pt(40), height: pt(40) },
  zone: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.gray5,
  },
  hot: { backgroundColor: '#fbd5d5' },
  zoneText: { fontSize: pt(26) },
})
