import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { NoviceGuidance } from '@/components/guidance/NoviceGuidance'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { ZonesNeeded } from '@/pages/bio/times/ZonesNeeded'
import { LockFeature } from './LockFeature'
import type { Feature, LinkFormProps } from './linkForm'
import { RedirectionFeature } from './RedirectionFeature'
import { ScheduleFeature } from './ScheduleFeature'
import { ThumbnailFeature } from './ThumbnailFeature'

interface Tab {
  title: Feature
  width: number
  /** What its help bubble explains, and where the bubble stands. */
  guide: 'THUMBNAIL' | 'SCHEDULE' | 'REDIRECTION' | 'LOCK'
  bubble: { width: number; bottom: number; left: number }
  arrow: number
}

const TABS: Tab[] = [
  { title: 'Thumbnail', width: 191, guide: 'THUMBNAIL', bubble: { width: 686, bottom: 130, left: 0 }, arrow: 95 },
  { title: 'Schedule', width: 179, guide: 'SCHEDULE', bubble: { width: 616, bottom: 130, left: 52 }, arrow: 210 },
  { title: 'Redirection', width: 173, guide: 'REDIRECTION', bubble: { width: 616, bottom: 110, left: 52 }, arrow: 385 },
  { title: 'Lock', width: 136, guide: 'LOCK', bubble: { width: 616, bottom: 110, left: 52 }, arrow: 545 },
]

/** What a link can do besides leading somewhere. */
export function FeatureTabs(pieces: LinkFormProps) {
  const { form, show } = pieces
  const { guide, bubble, arrow } = TABS.find(({ title }) => title === form.feature) ?? (TABS[0] as Tab)
  return (
    <>
      {/* the bubble is placed from here */}
      <View>
        <NoviceGuidance
          guidKey={guide}
          style={{ width: pt(bubble.width), bottom: pt(bubble.bottom), left: pt(bubble.left) }}
          imgstyle={{ marginLeft: pt(arrow) }}
        >
          <View role="tablist" style={styles.tabs}>
            {TABS.map(({ title, width }) => {
              const isChosen = title === form.feature
              return (
                <DefaultButton
                  key={title}
                  accessibilityRole="tab"
                  hitSlop={10}
                  aria-selected={isChosen}
                  onPress={() => show({ feature: title })}
                  style={[styles.tab, { width: pt(width) }, isChosen && styles.chosen]}
                >
                  <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
                </DefaultButton>
              )
            })}
          </View>
        </NoviceGuidance>
      </View>
      <View style={styles.feature}>
        {form.feature === 'Thumbnail' && <ThumbnailFeature {...pieces} />}
        {form.feature === 'Schedule' && (
          <ZonesNeeded>
            <ScheduleFeature {...pieces} />
          </ZonesNeeded>
        )}
        {form.feature === 'Redirection' && (
          <ZonesNeeded>
            <RedirectionFeature {...pieces} />
          </ZonesNeeded>
        )}
        {form.feature === 'Lock' && <LockFeature {...pieces} />}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', justifyContent: 'space-between', borderBottomWidth: pt(4), borderColor: '#ddd' },
  tab: {
    height: pt(56),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: -pt(4),
    borderBottomWidth: pt(4),
    borderColor: 'transparent',
  },
  chosen: { borderColor: COLORS.weightBlack },
  title: { ...FONTS.SFProText400, fontSize: pt(28), color: COLORS.gray14 },
  chosenTitle: { color: COLORS.weightBlack },
  feature: { paddingTop: pt(36), gap: pt(36) },
})
