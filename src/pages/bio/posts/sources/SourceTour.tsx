import { useEffect } from 'react'
import { checkGotItStep } from '@/actions/app/guide'
import { GuidePop } from '@/components/guidance/GuidePop'
import { isSmallScreen } from '@/core/look/isSmallScreen'
import { pt } from '@/core/look/pt'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { GUIDE_POPS } from '@/utils/guidePops'
import type { PostSource } from './postSources'

const STEPS = [
  { id: 'createPostIG', next: { id: 'createPostTT', source: 'Tiktok' }, top: 684, topOnSmall: 470 },
  { id: 'createPostTT', next: { id: 'createPostDEZ', source: 'DEZ' }, top: 684, topOnSmall: 470 },
  { id: 'createPostDEZ', next: { id: 'createPostUpload', source: 'Upload' }, top: 684, topOnSmall: 470 },
  { id: 'createPostUpload', next: undefined, top: 590, topOnSmall: 376 },
] as const

/** Leads through the tabs, one step on each, until it was seen to its end once. */
export function SourceTour({ onSource }: { onSource: (source: PostSource) => void }) {
  const dispatch = useAppDispatch()
  const hasDez = useAppSelector(state => !!state.userInfo.userInfoData.data?.dezUserName)

  useEffect(() => {
    void dispatch(checkGotItStep(GUIDE_POPS.createPostIG))
  }, [dispatch])

  return STEPS.map(({ id, next, top, topOnSmall }) => (
    <GuidePop
      key={id}
      id={id}
      // A bound DEZ page makes its tab higher.
      style={{ top: pt(id === 'createPostDEZ' && hasDez ? 550 : isSmallScreen() ? topOnSmall : top) }}
      onPress={() => {
        if (!next) return
        onSource(next.source)
        void dispatch(checkGotItStep(GUIDE_POPS[next.id]))
      }}
    />
  ))
}
