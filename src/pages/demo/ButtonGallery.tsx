import Camera from 'lucide-react-native/icons/camera'
import Plus from 'lucide-react-native/icons/plus'
import Search from 'lucide-react-native/icons/search'
import Share from 'lucide-react-native/icons/share'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { DoubleTextButton } from '@/components/buttons/DoubleTextButton'
import { IconButton } from '@/components/buttons/IconButton'
import { ImageButton } from '@/components/buttons/ImageButton'
import { ImageTextButton } from '@/components/buttons/ImageTextButton'
import { InputButton } from '@/components/buttons/InputButton'
import { TextButton } from '@/components/buttons/TextButton'
import { UnderlineButton } from '@/components/buttons/UnderlineButton'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { GallerySection } from './GallerySection'

export function ButtonGallery() {
  const [presses, setPresses] = useState(0)
  const press = () => setPresses(presses + 1)

  return (
    <GallerySection title={`Buttons, pressed ${presses} times`}>
      <TextButton title="Black" color="black" onPress={press} />
      <TextButton title="Light" color="light" onPress={press} />
      <TextButton title="Small" size="small" color="black" onPress={press} />
      <TextButton title="Small light" size="small" color="light" onPress={press} />
      <TextButton title="Disabled" size="small" color="light" disabled onPress={press} />
      <TextButton title="For creators who are signed in" color="black" auth onPress={press} />
      <TextButton title="Add" color="light" childrenInclude onPress={press}>
        <Icon type="image" source={Plus} style={styles.icon} />
      </TextButton>
      <DoubleTextButton title="BUY NOW" title2="At Anna's shop" color="black" onPress={press} />
      <ImageButton accessibilityLabel="Take a photo" source={Camera} size="small" onPress={press} />
      <ImageButton accessibilityLabel="Take a photo" source={Camera} size="small" color="light" onPress={press} />
      <ImageTextButton title="Share" source={Share} size="small" color="black" onPress={press} />
      <ImageTextButton title="Share" source={Share} size="small" color="light" iconPosition="right" onPress={press} />
      <IconButton accessibilityLabel="Search" type="image" source={Search} style={styles.large} onPress={press} />
      <IconButton accessibilityLabel="Done" type="font" name="checkmark" size={pt(40)} onPress={press} />
      <UnderlineButton title="Clear All" textStyle={styles.link} onPress={press} />
      <DefaultButton style={styles.plain} onPress={press}>
        <Text>Anything can be pressed</Text>
      </DefaultButton>
      <InputButton title="Opens an editor" style={styles.field} textStyle={styles.text} onPress={press} />
      <InputButton placeholder="Nothing here yet" style={styles.field} placeholderStyle={styles.placeholder} />
    </GallerySection>
  )
}

const styles = StyleSheet.create({
  icon: { width: pt(32), height: pt(32), marginRight: pt(8) },
  large: { width: pt(48), height: pt(48) },
  link: { color: COLORS.weightBlack, fontSize: pt(26) },
  plain: { padding: pt(20), borderRadius: pt(8), backgroundColor: COLORS.gray5 },
  field: { height: pt(74), paddingHorizontal: pt(28), justifyContent: 'flex-start' },
  text: { fontSize: pt(28) },
  placeholder: { fontSize: pt(28), color: COLORS.gray14 },
})
