import { StyleSheet, Text, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { TextButton } from '@/components/buttons/TextButton'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'

const CHOICES = [
  { title: 'Add post', kind: 'posts', code: 'post' },
  { title: 'Add a listing', kind: 'products', code: 'pro' },
] as const

export function ShopStart({ onChoose }: { onChoose: (kind: 'posts' | 'products') => void }) {
  const dispatch = useAppDispatch()
  const press = ({ kind, code }: (typeof CHOICES)[number]) => {
    trackClick(dispatch, { eventName: `${code}_btn_click`, spmCurr: `vavorudi.bioedit.posting.${code}_btn` })
    setNewGuidData('ADDPOST')
    onChoose(kind)
  }

  return (
    <View style={styles.start}>
      <Text accessibilityRole="header" style={styles.title}>
        ADD
      </Text>
      <View style={styles.choices}>
        <NoviceGuidance guidKey="ADDPOST" style={styles.bubble} imgstyle={styles.arrow} />
        {CHOICES.map(choice => (
          <TextButton
            key={choice.kind}
            title={choice.title}
            color="black"
            style={styles.button}
            textStyle={styles.text}
            onPress={() => press(choice)}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  start: { paddingHorizontal: pt(32), paddingBottom: pt(48) },
  title: { ...FONTS.SFProText700, fontSize: pt(32), lineHeight: pt(40), color: COLORS.weightBlack },
  choices: { flexDirection: 'row', justifyContent: 'space-between', marginTop: pt(40) },
  bubble: { bottom: pt(92), left: pt(-8), width: pt(702) },
  arrow: { marginLeft: pt(150) },
  button: { width: pt(332), height: pt(80) },
  text: { ...FONTS.SFProText600, fontSize: pt(28) },
})
