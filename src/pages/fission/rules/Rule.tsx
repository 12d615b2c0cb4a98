import { StyleSheet, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { placed } from '@/pages/fission/placed'
import { Footer } from '@/pages/fission/top/Footer'
import { Title } from '@/pages/fission/top/Title'
import { useAppSelector } from '@/store/rootStore'
import { RuleText } from './RuleText'

/** How to invite others, step by step. */
export function Rule() {
  const steps = useAppSelector(state => state.fission.fissionDesc.stepDescribe)
  return (
    <>
      <Title title="HOW TO INVITE" />
      <View style={styles.steps}>
        {placed(steps).map(({ key, item: { content, subStepDescribe = [] } }) => (
          <View key={key}>
            <RuleText segments={content} />
            {subStepDescribe.length > 0 && (
              <View style={styles.box}>
                {placed(subStepDescribe).map(({ key, item: subStep }) => (
                  <View key={key} style={styles.subStep}>
                    <View style={styles.dot} />
                    <RuleText segments={subStep.content} isSmall />
                  </View>
                ))}
              </View>
            )}
          </View>
        ))}
      </View>
      <Footer />
    </>
  )
}

const styles = StyleSheet.create({
  steps: { gap: pt(52), marginTop: pt(36), paddingHorizontal: pt(64) },
  box: { gap: pt(24), marginTop: pt(24), padding: pt(24), borderRadius: pt(12), backgroundColor: COLORS.gray10 },
  subStep: { flexDirection: 'row', gap: pt(14) },
  dot: { width: pt(6), height: pt(6), marginTop: pt(14), borderRadius: pt(3), backgroundColor: COLORS.weightBlack },
})
