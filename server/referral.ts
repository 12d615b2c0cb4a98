/*
 * Works out the tasks, rewards and payments of the referral programme. Progress is computed anew
 * from an account's templates, feed, visits, links and transactions, then turned into tasks with a
 * status, and completed tasks become rewards that can be claimed. A payment goes through one
 * function that writes both the journal and the transactions, while the ids of claimed tasks are
 * kept in the account's paid list. Before somebody becomes an inviter, their own open rewards have
 * to be summed up and stored, because afterwards their own tasks no longer yield any.
 */
import type { Id } from '@/types/common'
import type { Invitee, JournalEntry, ReferralStep, ReferralTask } from '@/types/referral'
import { RUNTIME_STATUS, SPECIAL_COLUMN, TASK_STATUS, TASK_TYPES } from '@/types/referralCodes'
import { drawn } from './pictures/drawings'
import { productsOf } from './shop'
import { type Account, now, type World } from './world'

// What creators do for the referral programme. How far a task is follows from their other records; only what was
// paid is kept here.

const { Undone, Completed, InProgress, Claimed } = TASK_STATUS

/**
 * The format getter of Intl returns a bound function, which is why it can be taken out and called
 * alone.
 */
export const { format: dateText } = new Intl.DateTimeFormat('en-US', {
  month: 'short',
  day: 'numeric',
  year: 'numeric',
})

/** Amounts and dates are shown as they are sent. */
export const today = () => dateText(Date.now())

/** How far a creator is with something, and how far they have to go. */
type Progress = readonly [done: number, goal: number]

/**
 * Counts that could run past their goal are capped for display: five products give 3 of 3.
 * Published pages are not capped, which is why statusOf compares with at least instead of equal.
 */
function progressOf({ templates, feed, visits, links, transactions }: Account) {
  const products = productsOf(feed)
  return {
    page: [templates.filter(({ status }) => status === 'Published').length, 1],
    products: [Math.min(products.length, 3), 3],
    visits: [
      Math.min(
        visits.reduce((sum, { impressions }) => sum + impressions, 0),
        3,
      ),
      3,
    ],
    links: [Math.min(links.length, 3), 3],
    order: [transactions.some(({ sourceType }) => sourceType === 'SourceTypeOrder') ? 1 : 0, 1],
  } satisfies Record<string, Progress>
}

/**
 * Completed needs every part at its goal, and a single started part is enough for InProgress. A
 * page of 1/1 with products of 2/3 is InProgress; 0/1 with 0/3 is Undone. Called without parts it
 * would answer Completed.
 */
function statusOf(...parts: Progress[]) {
  if (parts.every(([done, goal]) => done >= goal)) return Completed
  return parts.some(([done]) => done > 0) ? InProgress : Undone
}

/**
 * The extra fields are spread last, so they can replace the empty description.
 */
const step = (title: string, [current, total]: Progress, more: Partial<ReferralStep> = {}): ReferralStep => ({
  title,
  desc: '',
  current,
  total,
  ...more,
})

/** What an invited creator can do to earn. */
export function tasksOf(world: World, account: Account): ReferralTask[] {
  const { invitedBy, hasNoCode, paid } = account.referral
  const { page, products, visits, links, order } = progressOf(account)

  type Facts = Pick<ReferralTask, 'title' | 'reward' | 'specialColumn' | 'taskType' | 'status' | 'args' | 'subtask'>
  const task = (taskID: string, { status, ...facts }: Facts): ReferralTask => {
    // Joins account and task, as in 'u-new-create-bio'. Payments are remembered under this id, so
    // renaming a task would make a claimed one payable again.
    const taskRecordID = `${account.user.id}-${taskID}`
    const aid = world.referral.activity.aid
    // Being paid outranks the computed status: a claimed task stays Claimed even if the page goes
    // offline later. The status is taken out of the facts beforehand, so that spreading them
    // cannot undo this.
    return { taskRecordID, taskID, aid, status: paid.includes(taskRecordID) ? Claimed : status, ...facts }
  }
  // A group has no reward of its own; ownRewards puts its subtasks in its place.
  const group = (taskID: string, specialColumn: number, title: string, status: number, subtask: ReferralTask[]) =>
    task(taskID, { specialColumn, taskType: 0, title, reward: '', status, args: {}, subtask })
  // The steps travel as JSON text inside the arguments of a task.
  const steps = (...list: ReferralStep[]) => JSON.stringify(list)

  const inviteCode = task('invite-code', {
    specialColumn: SPECIAL_COLUMN.Single,
    taskType: TASK_TYPES.FillInviteCode,
    title: 'Enter an invite code',
    reward: '0.50',
    status: invitedBy ? Completed : Undone,
    args: { content: 'Did a creator invite you? Enter their code and earn your first reward.' },
  })

  // The order here is the order in which the tasks are listed. The invite code is left out for
  // accounts marked as having none.
  return [
    ...(hasNoCode ? [] : [inviteCode]),
    group('bio', SPECIAL_COLUMN.Bio, 'Build your page', statusOf(page, products, visits), [
      task('create-bio', {
        specialColumn: SPECIAL_COLUMN.Bio,
        taskType: 5,
        title: 'Create your page',
        reward: '4.00',
        status: statusOf(page, products),
        args: {
          headDesc: 'Your page is where followers find everything.',
          step: steps(
            step('Publish your page', page, { desc: 'Any of the three styles counts.', important: true }),
            step('Add products to your shop', products),
          ),
          bottomDesc: 'The page has to stay <b>online</b> until you claim.',
        },
      }),
      task('share-bio', {
        specialColumn: SPECIAL_COLUMN.Bio,
        taskType: 7,
        title: 'Share your page',
        reward: '6.00',
        status: statusOf(visits),
        args: { step: steps(step('Visits of your page', visits)) },
      }),
    ]),
    group('links', SPECIAL_COLUMN.Links, 'Share affiliate links', statusOf(links), [
      task('make-links', {
        specialColumn: SPECIAL_COLUMN.Links,
        taskType: 8,
        title: 'Create links',
        reward: '10.00',
        status: statusOf(links),
        args: {
          headDesc: 'Turn any product of a retailer into your own link.',
          step: steps(
            step('Links that you created', links, {
              links: {
                title: 'Your links and their clicks',
                data: account.links.slice(0, 3).map(({ url, clicks }) => ({ url, count: clicks })),
              },
            }),
          ),
        },
      }),
    ]),
    task('first-order', {
      specialColumn: SPECIAL_COLUMN.Single,
      taskType: TASK_TYPES.FirstOrder,
      title: 'First order',
      reward: '15.00',
      status: statusOf(order),
      args: { content: 'Earn <b>$15</b> on top of the commission of your first order.' },
    }),
  ]
}

/** Everybody whom a creator brought, newest first. */
export function inviteesOf(world: World, { user, referral }: Account): Invitee[] {
  // Accounts come in the order in which they were added, so reversing puts the latest first. The
  // invitees stored on the referral record follow after them.
  const invited = Object.values(world.accounts)
    .filter(account => account.referral.invitedBy === user.id)
    .map(inviteeFrom)
    .reverse()
  // Whether something is Claimed depends on the inviter's paid list, not the invitee's. The
  // objects are copied, so stored invitees keep their own status.
  return [...invited, ...referral.invitees].map(invitee => ({
    ...invitee,
    taskList: invitee.taskList.map(task => ({
      ...task,
      status: referral.paid.includes(task.taskRecordID) ? Claimed : task.status,
    })),
  }))
}

/**
 * Computes the invitee's side without looking at payments; inviteesOf adds those. The length of
 * the name serves as the portrait's number, so a name keeps its face until its length changes.
 */
function inviteeFrom(account: Account): Invitee {
  const { id, name } = account.user
  const { page, products, order } = progressOf(account)
  return {
    fillInviteCodeTime: account.referral.invitedOn,
    apprenticeInfo: { icon: drawn('portrait', { number: name.length }), username: name, creatorCid: id },
    taskList: inviterTasks(id, statusOf(page, products), statusOf(order), [statusOf(page), statusOf(products)]),
  }
}

/** What an invited creator has to do for the one who invited them. */
export const inviterTasks = (
  inviteeId: Id,
  pageStatus: number,
  orderStatus: number,
  [published, filled]: [number, number],
): Invitee['taskList'] => [
  {
    title: 'Their page is online',
    status: pageStatus,
    reward: '2.00',
    taskRecordID: `${inviteeId}-page`,
    specialColumn: SPECIAL_COLUMN.Bio,
    subtask: [
      { title: 'Page published', status: published },
      { title: 'Three products added', status: filled },
    ],
  },
  {
    title: 'First order',
    status: orderStatus,
    reward: '13.00',
    taskRecordID: `${inviteeId}-order`,
    specialColumn: SPECIAL_COLUMN.Single,
  },
]

/**
 * The shape that a creator's own tasks and those of invitees share, so that both can be claimed
 * and journalled alike.
 */
interface Reward extends Pick<JournalEntry, 'creatorInfo'> {
  taskRecordID: Id
  title: string
  reward: string
  status: number
}

/**
 * Inviters get none, because leaveInvitees has already moved what they had earned into pastReward;
 * listing it here too would pay it twice.
 */
function ownRewards(world: World, account: Account): Reward[] {
  if (account.referral.isInviter) return []
  const creatorInfo = { icon: '', username: account.user.name }
  return tasksOf(world, account)
    .flatMap(task => task.subtask ?? [task])
    .map(task => ({ ...task, creatorInfo }))
}

const invitedRewards = (world: World, account: Account): Reward[] =>
  inviteesOf(world, account).flatMap(({ apprenticeInfo: { icon, username }, taskList }) =>
    taskList.map(task => ({ ...task, creatorInfo: { icon, username } })),
  )

/** Of the creator's own tasks and of everybody invited. */
export const rewardsOf = (world: World, account: Account) => [
  ...ownRewards(world, account),
  ...invitedRewards(world, account),
]

/**
 * Completed means earned and not yet claimed, as Claimed is a status of its own.
 */
const open = (rewards: Reward[]) => rewards.filter(({ status }) => status === Completed)
const sumOf = (rewards: Reward[]) => rewards.reduce((sum, { reward }) => sum + Number(reward), 0)

export const claimable = (world: World, account: Account) => open(invitedRewards(world, account))

/** What is left of earlier campaigns, and of this one once it is over. */
export function pastRewardOf(world: World, account: Account) {
  // During a running campaign only the stored amount counts. Once it is over, a stored '0.50' and
  // an open '4.00' give '4.50'. An empty amount counts as 0, and a sum of 0 is answered with an
  // empty text.
  const isOver = world.referral.runtimeStatus !== RUNTIME_STATUS.RUNNING
  const rewards = isOver ? open(rewardsOf(world, account)) : []
  const sum = Number(account.referral.pastReward) + sumOf(rewards)
  return { rewards, hasReward: sum > 0, reward: sum > 0 ? sum.toFixed(2) : '' }
}

/** Pays each reward once, however often it is claimed, and answers how much that was. */
export function claim(account: Account, rewards: Reward[]) {
  const { referral } = account
  // Looks at the paid list as it is now, not just at the status, so a list of rewards made before
  // an earlier claim pays nothing again.
  const unpaid = open(rewards).filter(({ taskRecordID }) => !referral.paid.includes(taskRecordID))
  // The id is recorded along with the payment; without it the next computation would show the task
  // as Completed again.
  for (const reward of unpaid) {
    referral.paid.push(reward.taskRecordID)
    pay(account, reward)
  }
  return sumOf(unpaid)
}

/**
 * The open rewards are read first, then the stored amount is emptied and paid. The two do not
 * overlap, so the answer is their sum: '0.50' and an open 4.00 make 4.5. During a running campaign
 * the list is empty and the stored amount alone is paid.
 */
export function claimPastReward(world: World, account: Account) {
  const { rewards } = pastRewardOf(world, account)
  const { pastReward } = account.referral
  account.referral.pastReward = ''
  if (pastReward) {
    const creatorInfo = { icon: '', username: account.user.name }
    pay(account, { taskRecordID: '', title: 'Earlier event', reward: pastReward, creatorInfo })
  }
  return Number(pastReward) + claim(account, rewards)
}

/** New creators are congratulated on it before they answer the question, with which it is paid. */
const SIGN_UP_REWARD = '5.00'

export function answerQuestion(account: Account) {
  const { referral, user } = account
  if (!referral.isQuestionOpen) return
  // Closing the question makes the payment happen once; a second answer returns above.
  referral.isQuestionOpen = false
  const creatorInfo = { icon: '', username: user.name }
  pay(account, { taskRecordID: '', title: 'Sign up', reward: SIGN_UP_REWARD, creatorInfo })
}

function pay(account: Account, { taskRecordID, title, reward, creatorInfo }: Omit<Reward, 'status'>) {
  const { referral, transactions } = account
  // A payment replaces an earlier journal entry with the same id. Payments without a task have an
  // empty id and are exempt, or 'Sign up' and 'Earlier event' would push each other out.
  const others = referral.journal.filter(entry => !taskRecordID || entry.taskRecordID !== taskRecordID)
  const entry = { taskRecordID, creatorInfo, taskName: title, reward, createTime: today(), status: Claimed }
  referral.journal = [entry, ...others]
  // Added in front, like the journal entry. The amount is in cents, '0.50' becoming 50, and is
  // rounded because a product such as 4.35 * 100 falls just short of 435.
  transactions.unshift({
    amount: Math.round(Number(reward) * 100),
    action: 'TransactionActionIn',
    sourceType: 'SourceTypeActivity',
    state: 'TransactionStateSuccess',
    eventStartUtc: now(),
    updatedUtc: now(),
    extra: { activityUser: creatorInfo.username, activityName: title, activityDates: today() },
  })
}

/** Makes an invited creator one who invites. What they have earned so far waits with the rewards of earlier campaigns. */
export function leaveInvitees(world: World, account: Account) {
  const { referral } = account
  // Must run before isInviter is set, as ownRewards is empty from then on. Tasks that were merely
  // begun are not carried over. A sum of 0 is stored as an empty text, which claimPastReward
  // treats as nothing to pay.
  const left = sumOf(open(ownRewards(world, account))) + Number(referral.pastReward)
  referral.pastReward = left ? left.toFixed(2) : ''
  referral.isInviter = true
}

/** Every reward that was paid or is under way, newest first. */
export function journalOf(world: World, account: Account): JournalEntry[] {
  const { journal } = account.referral
  // What is in the journal already is skipped, so a reward does not appear twice. Tasks not begun
  // are left out as well.
  const underWay = rewardsOf(world, account).filter(
    ({ status, taskRecordID }) =>
      (status === Completed || status === InProgress) && !journal.some(entry => entry.taskRecordID === taskRecordID),
  )
  // Rewards under way have no date of their own and show today's. The internal id is dropped from
  // the paid entries before they are sent.
  return [
    ...underWay.map(({ creatorInfo, title, reward, status }) => ({
      creatorInfo,
      taskName: title,
      reward,
      createTime: today(),
      status,
    })),
    ...journal.map(({ taskRecordID: _, ...entry }) => entry),
  ]
}

/** All rewards that were ever paid, and the one for signing up, as a text in dollars. */
export function cashRewards({ transactions, referral }: Account) {
  // Reads the transactions, in cents, and not the journal. Commissions from orders have another
  // source type and do not count.
  const cents = transactions
    .filter(({ sourceType, state }) => sourceType === 'SourceTypeActivity' && state === 'TransactionStateSuccess')
    .reduce((sum, { amount }) => sum + amount, 0)
  // The sign-up reward is included while its question is still open. With 4.00 claimed the text is
  // '9.00' both before the answer and after it, when the 500 cents are among the transactions.
  // Inviters do not get this advance.
  const isSignUpUnpaid = referral.isQuestionOpen && !referral.isInviter
  return (cents / 100 + (isSignUpUnpaid ? Number(SIGN_UP_REWARD) : 0)).toFixed(2)
}
