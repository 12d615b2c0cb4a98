import { useFocusEffect } from '@react-navigation/native'
import type { ViewToken } from '@shopify/flash-list'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { getApprenticeInfo } from '@/actions/fission/fission'
import { setListTrackMap } from '@/actions/tracking/trackList'
import { BackToTop } from '@/components/lists/BackToTop'
import { RefreshFlatList } from '@/components/lists/RefreshFlatList'
import { SEEN } from '@/components/lists/seen'
import { RoomBelowScroll } from '@/components/overlays/KeyboardRoom'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { trackPageExposure } from '@/core/tracking/track'
import { useAppSelector, useAppStore } from '@/store/rootStore'
import { resetListTrackMapAndPending } from '@/store/trackUtil'
import type { ReferralTask } from '@/types/referral'
import { RUNTIME_STATUS, SPECIAL_COLUMN, TASK_TYPES } from '@/types/referralCodes'
import type { ScreenProps } from '@/types/routes'
import { fissionEvent, GROUP_NAMES } from './fissionEvent'
import { InviteCode } from './tasks/InviteCode'
import { SubTaskTemplate } from './tasks/SubTaskTemplate'
import { TaskTemplate } from './tasks/TaskTemplate'
import { ToBeAnInviter } from './tasks/ToBeAnInviter'
import { Footer } from './top/Footer'
import { PageTop } from './top/PageTop'
import { Title } from './top/Title'
import { usePageScroll } from './usePageScroll'

type Task = ReferralTask | typeof JOIN
/** Stands before the service's own tasks. */
const JOIN = { specialColumn: SPECIAL_COLUMN.Single, taskType: TASK_TYPES.ToBeAnInviter, taskRecordID: '1' } as const

export interface PageProps extends Partial<ScreenProps<'Master'>> {
  /** Where the creator came from, and by which campaign. */
  source?: string
  sourceId?: string
  onPageScroll?: (offset: number) => void
}

/** What an invited creator can do to earn. */
export function Disciple({ source = '', sourceId = '', onPageScroll }: PageProps) {
  const { dispatch, getState } = useAppStore()
  const tasks = useTasks()
  const { isFar, onScroll, toTop } = usePageScroll(onPageScroll)

  useEffect(() => {
    dispatch(resetListTrackMapAndPending())
    const eventData = { source, source_id: sourceId }
    trackPageExposure(dispatch, fissionEvent('inviteepage', 'invitee_pagepageview', eventData))
  }, [dispatch, source, sourceId])

  // The first tasks come with the screen; who returns from a task wants to see what has become of it.
  const wasLeft = useRef(false)
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) void dispatch(getApprenticeInfo({ aid: getState().fission.fissionDesc.aid ?? '' }))
      return () => {
        wasLeft.current = true
      }
    }, [dispatch, getState]),
  )

  // The list keeps the first handler that it gets.
  const [reportSeen] = useState(() => ({ viewableItems }: { viewableItems: ViewToken<Task>[] }) => {
    dispatch(setListTrackMap({ path: 'Disciple', data: viewableItems.flatMap(({ item }) => exposureOf(item) ?? []) }))
  })

  return (
    <View style={styles.page}>
      <RefreshFlatList
        data={tasks}
        keyExtractor={({ taskRecordID }, index) => `${index} ${taskRecordID}`}
        getItemType={({ specialColumn, taskType }) => `${specialColumn} ${taskType}`}
        renderItem={({ item }) => <TaskOf task={item} />}
        ListHeaderComponent={
          <PageTop>
            <Title title="HOW TO PARTICIPATE" />
          </PageTop>
        }
        ListFooterComponent={RunningFooter}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        onScroll={onScroll}
        onScrollBeginDrag={Keyboard.dismiss}
        viewabilityConfig={SEEN}
        onViewableItemsChanged={reportSeen}
      />
      <RoomBelowScroll />
      {isFar && <BackToTop onPress={toTop} />}
    </View>
  )
}

const NONE: ReferralTask[] = []

function useTasks(): Task[] {
  const isRunning = useAppSelector(state => state.fission.runtimeStatus === RUNTIME_STATUS.RUNNING)
  const mayJoin = useAppSelector(state => state.fission.fissionInfo.apprenticeInfo?.becomeMasterStatus === 1)
  const taskList = useAppSelector(state => state.fission.apprenticeInfo.taskList) ?? NONE
  return useMemo(() => {
    if (!isRunning) return NONE
    return mayJoin ? [JOIN, ...taskList] : taskList
  }, [isRunning, mayJoin, taskList])
}

function TaskOf({ task }: { task: Task }) {
  if (task === JOIN) return <ToBeAnInviter />
  const data = task as ReferralTask
  const { Single, Bio, Links } = SPECIAL_COLUMN
  if (data.specialColumn === Bio || data.specialColumn === Links) return <SubTaskTemplate data={data} />
  if (data.specialColumn !== Single) return null
  if (data.taskType === TASK_TYPES.FillInviteCode) return <InviteCode data={data} />
  return data.taskType === TASK_TYPES.FirstOrder ? <TaskTemplate data={data} /> : null
}

function RunningFooter() {
  const isRunning = useAppSelector(state => state.fission.runtimeStatus === RUNTIME_STATUS.RUNNING)
  return (
    isRunning && (
      <View style={styles.footer}>
        <Footer />
      </View>
    )
  )
}

const SINGLE_TASKS: Record<number, string> = {
  [TASK_TYPES.FillInviteCode]: 'fill_in_invite_code',
  [TASK_TYPES.ToBeAnInviter]: 'tobeaninviter_expose',
  [TASK_TYPES.FirstOrder]: 'firstorder_expose',
}

/** Each kind of card is reported once a visit. */
function exposureOf({ specialColumn, taskType }: Task) {
  const group = GROUP_NAMES[specialColumn]
  const eventName = group ? 'newuser_program_expose' : specialColumn === SPECIAL_COLUMN.Single && SINGLE_TASKS[taskType]
  if (!eventName) return undefined
  const eventData = group ? { new_user_program_type: group } : {}
  return { viewableItemKey: `Disciple${taskType}`, ...fissionEvent('inviteepage', eventName, eventData) }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.accountBack },
  footer: { paddingHorizontal: pt(32), paddingBottom: pt(100) },
})
