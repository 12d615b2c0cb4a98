import { StyleSheet, Text, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

const PHOTO: number = require('@/assets/visualsearch/tipsAll.jpg')
const FINDS: number[] = [
  require('@/assets/visualsearch/tipsFirst.jpg'),
  require('@/assets/visualsearch/tipsSecond.jpg'),
  require('@/assets/visualsearch/tipsThird.jpg'),
]

/** Explains the search by picture. */
export function CameraTips({ onConfirm }: { onConfirm: () => void }) {
  return (
    <View style={styles.layer}>
      <View role="dialog" aria-modal aria-label="KELPA VISUAL SEARCH" style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          KELPA VISUAL SEARCH
        </Text>
        <Text style={styles.text}>Take a photo or upload an image to find similar items</Text>
        <View style={styles.pictures}>
          <Image source={PHOTO} style={styles.photo} />
          <View style={styles.finds}>
            {FINDS.map((picture, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the pictures keep their places
              <Image key={place} source={picture} style={styles.find} />
            ))}
          </View>
        </View>
        <View style={styles.rule} />
        <TextButton
          title="Got it"
          color="black"
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={onConfirm}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  card: {
    width: pt(540),
    height: pt(731),
    alignItems: 'center',
    paddingTop: pt(40),
    backgroundColor: COLORS.white,
  },
  title: { ...FONTS.SFProText600, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  text: {
    ...FONTS.SFProText300,
    marginTop: pt(8),
    marginBottom: pt(24),
    paddingHorizontal: pt(28),
    fontSize: pt(26),
    lineHeight: pt(32),
    textAlign: 'center',
    color: COLORS.weightBlack,
  },
  pictures: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(28),
    width: pt(484),
    height: pt(390),
    marginBottom: pt(40),
    backgroundColor: COLORS.gary2,
  },
  photo: { width: pt(238), height: pt(334) },
  finds: { height: pt(334), justifyContent: 'space-between' },
  find: { width: pt(98), height: pt(98) },
  rule: { width: pt(540), height: pt(1), marginBottom: pt(24), backgroundColor: COLORS.gray5 },
  button: { width: pt(484), height: pt(80), borderRadius: 0 },
  buttonText: { ...FONTS.SFProText400, fontSize: pt(28), color: COLORS.white },
})
