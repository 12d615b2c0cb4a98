import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { TextButton } from '@/components/buttons/TextButton'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { Vector } from '@/components/pictures/Vector'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppSelector } from '@/store/rootStore'
import type { TrafficSource } from '@/types/activityPop'
import { ClosePop } from './ClosePop'
import { panel } from './panel'
import { returnSource } from './sourceIcons'

interface QuestionPopProps {
  goToNext: () => void
  /** Missing while the creator has to answer. */
  closePop?: () => void
  chooseItem: (source: TrafficSource) => void
}

/** Asks where a creator's followers come from. */
export function QuestionPop({ goToNext, closePop, chooseItem }: QuestionPopProps) {
  const sources = useAppSelector(state => state.activityPop.questionDetail)
  const [chosen, setChosen] = useState(-1)
  const hasChosen = chosen >= 0

  return (
    <View style={styles.panel}>
      <LayerTitle text="What's your main traffic source that drives the most sales?" style={styles.question} />
      <Text style={styles.note}>
        Based on your answer, KELPA will curate the best fit program for you to earn quickly.
      </Text>
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel="Main traffic source"
        style={[styles.sources, !sources.length && styles.waiting]}
      >
        {!sources.length && <LoadingDots />}
        {sources.map((source, place) => (
          <Source
            key={source.title}
            title={source.title}
            isChosen={place === chosen}
            onPress={() => {
              setChosen(place)
              chooseItem(source)
            }}
          />
        ))}
      </View>
      <TextButton
        title="Continue"
        color="black"
        disabled={!hasChosen}
        onPress={goToNext}
        style={[panel.button, !hasChosen && styles.off]}
        textStyle={[panel.buttonText, !hasChosen && styles.offText]}
      />
      {closePop && <ClosePop left="44%" onPress={closePop} />}
    </View>
  )
}

function Source({ title, isChosen, onPress }: { title: string; isChosen: boolean; onPress: () => void }) {
  const mark = returnSource(title, isChosen)
  return (
    <DefaultButton
      accessibilityRole="radio"
      aria-checked={isChosen}
      style={[styles.source, isChosen && styles.chosen]}
      onPress={onPress}
    >
      {mark && <Vector icon={mark.icon} size={pt(36)} color={mark.color} />}
      <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  panel: {
    width: pt(686),
    height: pt(964),
    paddingHorizontal: pt(53),
    paddingVertical: pt(48),
    borderRadius: pt(28),
    backgroundColor: COLORS.gray13,
  },
  question: { ...FONTS.SFProText600, fontSize: pt(40), lineHeight: pt(52), color: COLORS.weightBlack },
  note: { ...FONTS.SFProText300, marginTop: pt(16), fontSize: pt(26), lineHeight: pt(36), color: COLORS.gray14 },
  sources: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'flex-start',
    justifyContent: 'space-between',
    rowGap: pt(16),
    marginTop: pt(32),
  },
  waiting: { justifyContent: 'center' },
  source: {
    width: pt(282),
    height: pt(98),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(12),
    borderRadius: pt(8),
    backgroundColor: COLORS.white,
  },
  chosen: { backgroundColor: COLORS.weightBlack },
  title: { ...FONTS.SFProText500, fontSize: pt(26), lineHeight: pt(36), color: COLORS.black2 },
  chosenTitle: { color: COLORS.white },
  off: { backgroundColor: COLORS.gray6, borderColor: COLORS.gray6 },
  offText: { color: COLORS.gray14 },
})
