/*
 * Sets up the referral event and the state of two kinds of creators: one who can still enter a
 * code, and one who has invited others. The inviter's state starts from that of a newcomer and
 * replaces what differs. Invitees and journal draw on the same names and the same status rule,
 * which keeps both lists in step. Dates are counted from the moment of seeding, so the event is
 * running at every start.
 */
import type { Id } from '@/types/common'
import type { Invitee, ReferralActivity } from '@/types/referral'
import { RULE_TYPE, RUNTIME_STATUS, TASK_STATUS } from '@/types/referralCodes'
import { HERE } from '../http/addresses'
import { drawn } from '../pictures/drawings'
import { dateText, inviterTasks } from '../referral'
import type { ReferralProgram, ReferralState } from '../world'

const ANNAS_CODE = 'KELPA1'
const DAY = 24 * 3600 * 1000
const { Undone, Completed, InProgress, Claimed } = TASK_STATUS

/** Runs for ten more days. */
export function seedReferralProgram(): ReferralProgram {
  const end = Date.now() + 10 * DAY
  // The event began 20 days ago, so it lasts 30 days in all.
  return {
    runtimeStatus: RUNTIME_STATUS.RUNNING,
    countdown: 0,
    closingText: 'The event <b>has closed</b>. Rewards can be claimed until the next one starts.',
    activity: {
      aid: 'referral-1',
      startTime: dateText(Date.now() - 20 * DAY),
      endTime: dateText(end),
      endDetailTime: `11:59 PM, ${dateText(end)}`,
      terms: `${HERE}/pages/campaign/referral-terms`,
    },
    earlyTermination: { isEarly: false, title: '', content: '' },
  }
}

/** The rules as each inviter reads them. */
export function rulesFor(inviteCode: string): ReferralActivity['stepDescribe'] {
  // Wraps ordinary text, so that it can stand in one list with bold pieces and buttons.
  const plain = (content: string) => ({ content, attribute: [RULE_TYPE.Normal] })
  return [
    {
      content: [
        plain('Share your code '),
        { content: inviteCode, attribute: [RULE_TYPE.IconBtn] },
        plain(' or your link with other creators.'),
        {
          content: `${HERE}/pages/share/invite/${inviteCode}`,
          attribute: [RULE_TYPE.TextBtn],
          display: 'Copy invite link',
        },
      ],
    },
    {
      content: [
        plain('You earn up to '),
        { content: '$15', attribute: [RULE_TYPE.Bold] },
        plain(' for everybody who joins:'),
      ],
      subStepDescribe: [
        { content: [plain('$2 when their page is online')] },
        { content: [plain('$13 with their first order')] },
      ],
    },
  ]
}

/** Somebody who can still enter the code of who invited them. */
export const newInvitee = (accountId: Id): ReferralState => ({
  isInviter: false,
  inviteCode: `K${accountId.replace(/\W/g, '').slice(-6).toUpperCase()}`,
  invitedBy: '',
  invitedOn: '',
  hasNoCode: false,
  invitees: [],
  paid: [],
  journal: [],
  pastReward: '',
  news: '',
  isQuestionOpen: true,
})

const names = [
  'mia.looks',
  'zoe_styles',
  'noa.daily',
  'lena.b',
  'ivy.finds',
  'tara.k',
  'eli.wears',
  'june.edit',
  'ria.xo',
  'max.fits',
  'ola.home',
]

/**
 * Names start over after the eleventh, but the portrait number does not: index 11 has the first
 * name with portrait 11.
 */
const creator = (index: number) => ({
  icon: drawn('portrait', { number: index }),
  username: names[index % names.length] as string,
})

/**
 * Index 1 is the one reward waiting to be claimed. Of the others, even ones are claimed and odd
 * ones still in progress: 0 claimed, 2 claimed, 3 in progress.
 */
const pageStatus = (index: number) => (index === 1 ? Completed : index % 2 ? InProgress : Claimed)

/** The creator who invited eleven others; one of their rewards waits to be claimed. */
export function annasReferral(): ReferralState {
  const invitees = names.map((_, index): Invitee => {
    const status = pageStatus(index)
    // The journal builds its record ids from the same number, so 'creator-2-page' belongs to the
    // invitee 'creator-2'.
    const creatorCid = `creator-${index + 1}`
    return {
      fillInviteCodeTime: dateText(Date.now() - (index + 1) * DAY),
      apprenticeInfo: { ...creator(index), creatorCid },
      taskList: inviterTasks(creatorCid, status, Undone, [Completed, status === InProgress ? InProgress : Completed]),
    }
  })

  // What is marked as claimed here adds up to the paid reward in the bill.
  const journal = Array.from({ length: 16 }, (_, index): ReferralState['journal'][number] => {
    const entry = {
      taskRecordID: `creator-${index + 1}-page`,
      creatorInfo: creator(index),
      taskName: 'Their page is online',
      reward: '2.00',
      createTime: dateText(Date.now() - index * 2 * DAY),
      status: pageStatus(index),
    }
    // The first eleven entries match the invitees one to one. Six of them are claimed at 2.00
    // each, which makes 12.00.
    if (index < names.length) return entry
    // Entries beyond the invitees need an id of their own, as there is no twelfth creator to refer
    // to.
    const taskRecordID = `earlier-${index}`
    // The one claimed entry among the earlier ones; it brings the claimed sum to 12.50.
    if (index === 14)
      return { ...entry, taskRecordID, taskName: 'Invite code entered', reward: '0.50', status: Claimed }
    return { ...entry, taskRecordID, taskName: 'First order', reward: '', status: InProgress }
  })
  // Derived from the journal, so the paid list cannot disagree with the entries marked as claimed.
  const paid = journal.filter(({ status }) => status === Claimed).map(({ taskRecordID }) => taskRecordID)

  // The newcomer's values come first and the inviter's after them, so the code made from the
  // account id gives way to the fixed one.
  return {
    ...newInvitee('u-ana'),
    isInviter: true,
    inviteCode: ANNAS_CODE,
    invitees,
    paid,
    journal,
    pastReward: '12.00',
    isQuestionOpen: false,
  }
}
