import type { Id } from '@/types/common'
import type { Invitee, JournalEntry, ReferralStep, ReferralTask } from '@/types/referral'
import { HERE } from '../http/addresses'
import { drawn } from '../pictures/drawings'
import type { ReferralProgram, ReferralState } from '../world'

const ACTIVITY_ID = 'referral-1'
const ANNAS_CODE = 'KELPA1'
const DAY = 24 * 3600 * 1000

/** Task states of the activity service. */
const UNDONE = 2
export const COMPLETED = 3
const IN_PROGRESS = 4
export const CLAIMED = 5

const dateText = (time: number) =>
  new Date(time).toLocaleDateString('en-US', { month: 'short', day: 'numeric', year: 'numeric' })

/** Amounts and dates are shown as they are sent. */
export const today = () => dateText(Date.now())

/** Runs for ten more days. */
export function seedReferralProgram(): ReferralProgram {
  const end = Date.now() + 10 * DAY
  return {
    runtimeStatus: 1,
    countdown: 0,
    closingText: 'The event <b>has closed</b>. Rewards can be claimed until the next one starts.',
    activity: {
      aid: ACTIVITY_ID,
      startTime: dateText(Date.now() - 20 * DAY),
      endTime: dateText(end),
      endDetailTime: `11:59 PM, ${dateText(end)}`,
      terms: `${HERE}/pages/campaign/referral-terms`,
      stepDescribe: [
        {
          content: [
            { content: 'Share your code ', attribute: [0] },
            { content: ANNAS_CODE, attribute: [2] },
            { content: ' or your link with other creators.', attribute: [0] },
            { content: `${HERE}/pages/share/invite/${ANNAS_CODE}`, attribute: [3], display: 'Copy invite link' },
          ],
        },
        {
          content: [
            { content: 'You earn up to ', attribute: [0] },
            { content: '$15', attribute: [1] },
            { content: ' for everybody who joins:', attribute: [0] },
          ],
          subStepDescribe: [
            { content: [{ content: '$2 when their page is online', attribute: [0] }] },
            { content: [{ content: '$13 with their first order', attribute: [0] }] },
          ],
        },
      ],
    },
    earlyTermination: { isEarly: false, title: '', content: '' },
  }
}

/** Somebody who can still enter the code of who invited them. */
export const newInvitee = (accountId: Id): ReferralState => ({
  isInviter: false,
  inviteCode: `K${accountId.replace(/\W/g, '').slice(-6).toUpperCase()}`,
  inviteCount: 0,
  tasks: inviteeTasks(accountId),
  invitees: [],
  journal: [],
  pastReward: '',
  news: '',
  isQuestionOpen: true,
})

function inviteeTasks(accountId: Id): ReferralTask[] {
  const task = (
    key: string,
    fields: Omit<ReferralTask, 'taskRecordID' | 'aid' | 'taskID' | 'status'>,
  ): ReferralTask => ({
    taskRecordID: `${accountId}-${key}`,
    aid: ACTIVITY_ID,
    taskID: key,
    status: UNDONE,
    ...fields,
  })
  const steps = (...list: ReferralStep[]) => JSON.stringify(list)

  return [
    task('invite-code', {
      specialColumn: 1,
      taskType: 3,
      title: 'Enter an invite code',
      reward: '0.50',
      args: { content: 'Did a creator invite you? Enter the code and you both earn.' },
    }),
    task('bio', {
      specialColumn: 2,
      taskType: 0,
      title: 'Build your page',
      reward: '',
      args: {},
      subtask: [
        task('create-bio', {
          specialColumn: 2,
          taskType: 5,
          title: 'Create your page',
          reward: '1.00',
          args: {
            headDesc: 'Your page is where followers find everything.',
            step: steps(
              {
                title: 'Publish your page',
                desc: 'Any of the three styles counts.',
                current: 0,
                total: 1,
                important: true,
              },
              { title: 'Add products to your shop', desc: '', current: 0, total: 3 },
            ),
            bottomDesc: 'The page has to stay online for <b>7</b> days.',
          },
        }),
        task('share-bio', {
          specialColumn: 2,
          taskType: 7,
          title: 'Share your page',
          reward: '2.00',
          args: { step: steps({ title: 'Visits of your page', desc: '', current: 0, total: 100 }) },
        }),
      ],
    }),
    task('links', {
      specialColumn: 3,
      taskType: 0,
      title: 'Share affiliate links',
      reward: '',
      args: {},
      subtask: [
        task('make-links', {
          specialColumn: 3,
          taskType: 8,
          title: 'Create links',
          reward: '1.50',
          args: {
            headDesc: 'Turn any product of a retailer into your own link.',
            step: steps({
              title: 'Links that were clicked',
              desc: '',
              current: 1,
              total: 3,
              links: { title: 'Your links', data: [{ url: `${HERE}/pages/go/first`, count: 1250 }] },
            }),
          },
        }),
      ],
    }),
    task('first-order', {
      specialColumn: 1,
      taskType: 10,
      title: 'First order',
      reward: '10.00',
      args: { content: 'Earn <b>$10</b> on top of the commission of your first order.' },
    }),
  ]
}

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

const creator = (index: number) => ({
  icon: drawn('portrait', { number: index }),
  username: names[index % names.length] as string,
})

const stateOfInvitee = (index: number) => (index === 1 ? COMPLETED : index % 2 ? IN_PROGRESS : CLAIMED)

/** The creator who invited eleven others; one of their rewards waits to be claimed. */
export function annasReferral(): ReferralState {
  const invitees = names.map((_, index): Invitee => {
    const status = stateOfInvitee(index)
    const isDone = status !== IN_PROGRESS
    return {
      fillInviteCodeTime: dateText(Date.now() - (index + 1) * DAY),
      apprenticeInfo: { ...creator(index), creatorCid: `creator-${index + 1}` },
      taskList: [
        {
          title: 'Their page is online',
          status,
          reward: '2.00',
          taskRecordID: `invitee-${index + 1}-page`,
          specialColumn: 2,
          subtask: [
            { title: 'Page published', status: CLAIMED },
            { title: 'Three products added', status: isDone ? CLAIMED : IN_PROGRESS },
          ],
        },
        {
          title: 'First order',
          status: UNDONE,
          reward: '13.00',
          taskRecordID: `invitee-${index + 1}-order`,
          specialColumn: 1,
        },
      ],
    }
  })

  // What is marked as claimed here adds up to the paid reward in the bill.
  const journal = Array.from({ length: 16 }, (_, index): JournalEntry => {
    const isOwnCode = index === 14
    const isFirstOrder = index >= names.length && !isOwnCode
    return {
      creatorInfo: creator(index),
      taskName: isOwnCode ? 'Invite code entered' : isFirstOrder ? 'First order' : 'Their page is online',
      reward: isOwnCode ? '0.50' : isFirstOrder ? '' : '2.00',
      createTime: dateText(Date.now() - index * 2 * DAY),
      status: isOwnCode ? CLAIMED : isFirstOrder ? IN_PROGRESS : stateOfInvitee(index),
    }
  })

  return {
    ...newInvitee('u-ana'),
    isInviter: true,
    inviteCode: ANNAS_CODE,
    inviteCount: invitees.length,
    invitees,
    journal,
    pastReward: '12.00',
    isQuestionOpen: false,
  }
}
