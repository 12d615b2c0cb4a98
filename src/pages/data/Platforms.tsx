import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { PlatformIcon } from '@/components/pictures/PlatformIcon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { setSocialTypeChecks } from '@/store/data'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { afterTap } from './afterTap'

const TEXTS: Record<string, string> = { SocialAll: 'All', SocialOthers: 'Others' }
const MARKS: Record<string, string> = {
  SocialInstagram: 'Instagram',
  SocialTikTok: 'TikTok',
  SocialYoutube: 'Youtube',
  SocialPinterest: 'Pinterest',
}

/** The platforms that brought anything. */
export function Platforms() {
  const platforms = useAppSelector(state => state.data.socialType)
  const isOnlyOne = platforms.length === 1
  return (
    <View style={styles.row}>
      <Text style={styles.title}>Platform</Text>
      {!isOnlyOne && <Chip code="SocialAll" />}
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {platforms.map(code => (
          <Chip key={code} code={code} />
        ))}
      </ScrollView>
    </View>
  )
}

function Chip({ code }: { code: string }) {
  const dispatch = useAppDispatch()
  const { socialType, socialTypeChecks } = useAppSelector(state => state.data)
  const isChosen = socialTypeChecks.length ? socialTypeChecks.includes(code) : code === 'SocialAll' // still loading
  const mark = MARKS[code]
  const text = TEXTS[code]
  if (!mark && !text) return null

  const tap = () => {
    const next = afterTap(code, socialTypeChecks, socialType)
    if (next !== socialTypeChecks) dispatch(setSocialTypeChecks(next))
  }

  return (
    <DefaultButton
      accessibilityRole="checkbox"
      accessibilityLabel={text ?? mark}
      aria-checked={isChosen}
      hitSlop={{ top: 10, bottom: 10 }}
      style={[styles.chip, isChosen && styles.chosen]}
      onPress={tap}
    >
      {mark ? (
        <PlatformIcon name={mark} size={pt(28)} color={isChosen ? COLORS.white : COLORS.black2} />
      ) : (
        <Text style={[styles.text, isChosen && styles.chosenText]}>{text}</Text>
      )}
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pt(16), height: pt(72), paddingHorizontal: pt(32) },
  title: { ...FONTS.SFProText400, fontSize: pt(26), lineHeight: pt(36), color: COLORS.gray14 },
  chips: { gap: pt(16), alignItems: 'center' },
  chip: {
    height: pt(48),
    minWidth: pt(72),
    paddingHorizontal: pt(20),
    borderRadius: pt(24),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.gray13,
  },
  chosen: { backgroundColor: COLORS.weightBlack },
  text: { ...FONTS.SFProText500, fontSize: pt(24), lineHeight: pt(32), color: COLORS.black2 },
  chosenText: { color: COLORS.white },
})
