import Share from 'lucide-react-native/icons/share-2'
import Trash from 'lucide-react-native/icons/trash-2'
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { SwipeableRow } from '@/components/lists/SwipeableRow'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { GallerySection } from './GallerySection'

export function SwipeGallery() {
  const [collections, setCollections] = useState(['Summer', 'Autumn', 'Winter'])
  const [last, setLast] = useState('')

  return (
    <GallerySection title={`Swipe to the left${last && `: ${last}`}`}>
      <View style={styles.list}>
        {collections.map(name => (
          <SwipeableRow
            key={name}
            rightThreshold={0}
            rightButtonOptions={[
              {
                title: 'Share',
                icon: Share,
                color: '#4F45EF',
                width: pt(127),
                onPress: close => {
                  close()
                  setLast(`shared ${name}`)
                },
              },
              {
                title: 'Delete',
                icon: Trash,
                color: '#f30000',
                width: pt(127),
                onPress: () => setCollections(collections.filter(other => other !== name)),
              },
            ]}
          >
            <DefaultButton style={styles.row} onPress={() => setLast(`opened ${name}`)}>
              <Text style={styles.name}>{name}</Text>
            </DefaultButton>
          </SwipeableRow>
        ))}
      </View>
    </GallerySection>
  )
}

const styles = StyleSheet.create({
  list: { width: '100%', gap: pt(8) },
  row: { height: pt(140), justifyContent: 'center', paddingHorizontal: pt(24), backgroundColor: COLORS.gary2 },
  name: { fontSize: pt(28) },
})
