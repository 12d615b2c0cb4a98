import X from 'lucide-react-native/icons/x'
import { useState } from 'react'
import { Platform, ScrollView, StatusBar, StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { Site } from '@/components/screens/Site'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import { CachedImage } from '@/platform/views/CachedImage'
import type { ScreenProps } from '@/types/routes'

/** What a banner has to tell, as one picture over the whole screen. */
export function RetailersLandingPic({ navigation, route }: ScreenProps<'RetailersLandingPic'>) {
  const uri = route.params?.landingPic
  return (
    <View style={styles.page}>
      <StatusBar hidden translucent animated />
      {/* Android's pictures lose their sharpness when they are much taller than the screen. */}
      {uri && (Platform.OS === 'android' ? <Site source={{ uri }} /> : <TallPicture uri={uri} />)}
      <DefaultButton accessibilityLabel="Close" hitSlop={10} style={styles.close} onPress={navigation.goBack}>
        <Vector icon={X} size={pt(30)} color={COLORS.white} />
      </DefaultButton>
    </View>
  )
}

function TallPicture({ uri }: { uri: string }) {
  const [height, setHeight] = useState(0)
  return (
    <ScrollView>
      <CachedImage
        source={{ uri }}
        fit="cover"
        priority="high"
        style={{ width: SIZES.width, height: height || 1 }}
        onLoad={size => setHeight((SIZES.width * size.height) / size.width)}
      />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  close: {
    position: 'absolute',
    top: pt(88),
    right: pt(32),
    width: pt(56),
    height: pt(56),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pt(28),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
})
