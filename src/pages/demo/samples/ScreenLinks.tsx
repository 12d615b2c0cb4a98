import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { GallerySection } from '@/pages/demo/GallerySection'
import type { RootNavigation } from '@/types/routes'

const LINKS = [
  ['SearchPage', 'SearchPage', 'BioSearch'],
  ['filterBar', 'filterBar123', 'BioFilter'],
  ['DemoInput', 'DemoInput', 'KeyStack'],
  ['DemoOther', 'DemoOther', 'OtherStack'],
  ['Sign in', 'Sign in', 'SignIn'],
  ['Sign up', 'Sign up', 'SignUp'],
] as const

export function ScreenLinks() {
  const navigation = useNavigation<RootNavigation>()
  return (
    <GallerySection>
      {LINKS.map(([label, title, screen]) => (
        <View key={screen} style={styles.link}>
          <Text style={styles.label}>{label}</Text>
          <TextButton title={title} size="large" color="black" onPress={() => navigation.navigate(screen)} />
        </View>
      ))}
    </GallerySection>
  )
}

const styles = StyleSheet.create({
  link: { gap: pt(8) },
  label: { fontSize: pt(28), color: COLORS.black2 },
})
