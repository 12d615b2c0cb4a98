import { memo } from 'react'
import type { ReferralTask } from '@/types/referral'
import { ActionBar } from './ActionBar'
import { TaskCard } from './TaskCard'
import { TaskTitle } from './TaskTitle'

/** A task that stands by itself. */
export const TaskTemplate = memo(({ data }: { data: ReferralTask }) => (
  <TaskCard data={data}>
    <TaskTitle data={data.args.content} />
    <ActionBar data={data} />
  </TaskCard>
))
