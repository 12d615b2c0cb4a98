import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'
import type { Cover } from '@/types/media'

interface SelectVideoSheetProps {
  covers: Cover[]
  chosen: number
  onSelect: (index: number) => void
}

export function SelectVideoSheet({ covers, chosen, onSelect }: SelectVideoSheetProps) {
  return (
    <>
      <Text accessibilityRole="header" style={styles.title}>
        Cover
      </Text>
      <View accessibilityRole="radiogroup" aria-label="Cover" style={styles.strip}>
        {covers.map(({ url }, index) => (
          <DefaultButton
            key={url}
            accessibilityRole="radio"
            accessibilityLabel={`Frame ${index + 1}`}
            aria-checked={index === chosen}
            style={[styles.frame, index === chosen && styles.chosen]}
            onPress={() => onSelect(index)}
          >
            <Image source={{ uri: url }} style={styles.picture} />
          </DefaultButton>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  title: { ...FONTS.SFProText600, fontSize: pt(32), color: '#000', textAlign: 'center', paddingVertical: pt(24) },
  strip: { height: pt(180), flexDirection: 'row', backgroundColor: '#000' },
  frame: { flex: 1, opacity: 0.4 },
  chosen: { opacity: 0.9, borderWidth: 1, borderColor: '#fff' },
  picture: { flex: 1 },
})
