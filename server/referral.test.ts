/** @jest-environment node */
import { newVisitor } from './visitor.fake'

const PATH = '/activity/kelpa/v1/activitycenter/fission'

/** Anna invites, Nina is new; both ask the services of one world. */
async function annaAndNina() {
  // One visitor serves both people, so their requests reach the same accounts and campaign.
  const visitor = newVisitor()
  async function signIn(name: string) {
    const token = (await visitor.signIn(name)).data.auth?.accessToken ?? ''
    return {
      // The token is put on before every request, because the shared visitor would otherwise still
      // carry that of whoever asked last.
      async get(path: string) {
        visitor.carry(token)
        return (await visitor.get<{ data: object }>(PATH + path)).body.data
      },
      async post(path: string, body: object = {}) {
        visitor.carry(token)
        return (await visitor.post<{ code: number; reward?: number }>(PATH + path, body)).body
      },
    }
  }
  return { ana: await signIn('ana01'), nina: await signIn('nina-new'), world: visitor.world }
}

test('tasks follow from what a creator does, and each reward is paid once to each of the two', async () => {
  const { ana, nina, world } = await annaAndNina()
  const { 'u-new': records, 'u-ana': annas } = world.accounts
  if (!records || !annas) throw new Error('They are missing')

  // Refused are an unfitting code, her own, and any further one once a code was taken. Case and a
  // trailing blank do not matter.
  expect(await nina.post('/invitecode', { inviteCode: 'KELPA9' })).toMatchObject({ code: 1 })
  expect(await nina.post('/invitecode', { inviteCode: records.referral.inviteCode })).toMatchObject({ code: 1 })
  expect(await nina.post('/invitecode', { inviteCode: 'kelpa1 ' })).toMatchObject({ code: 0 })
  expect(await nina.post('/invitecode', { inviteCode: 'KELPA1' })).toMatchObject({ code: 1 })

  // Anna's page and products fulfil Nina's first task. They are cloned so that the two accounts do
  // not share objects.
  records.templates = structuredClone(annas.templates)
  records.feed = structuredClone(annas.feed)
  expect(await nina.get('/activityTaskList')).toMatchObject({
    taskList: [{ status: 3 }, { subtask: [{ status: 3 }, { status: 2 }] }, {}, {}],
  })
  for (const _ of 'twice') await nina.post('/receiveReward', { taskRecordID: 'u-new-create-bio' })
  await nina.post('/receiveReward', { taskRecordID: 'u-new-share-bio' })
  // 5.00 for signing up and 4.00 for the page. The second claim adds nothing, nor does sharing,
  // which is not done yet.
  const sum = { apprenticeInfo: { cashRewards: '9.00' } } // with 5 dollars for signing up
  expect(await nina.get('/user')).toMatchObject(sum)
  // The sum already counted the 5.00 before the question, so answering moves it into the paid
  // rewards without raising the total.
  for (const _ of 'twice') await nina.post('/questionAnswer', { socialTraffic: 1 })
  expect(await nina.get('/user')).toMatchObject(sum)
  // Status 3 is earned but unclaimed and comes before what was paid, status 5. Paid entries are
  // newest first.
  expect(await nina.get('/taskJournalList')).toMatchObject({
    taskJournalList: [
      { taskName: 'Enter an invite code', status: 3 },
      { taskName: 'Sign up', status: 5 },
      { taskName: 'Create your page', status: 5 },
    ],
  })

  expect(await ana.get('/user')).toMatchObject({ masterInfo: { inviteCount: 12, cashRewards: '12.50' } })
  // Nina's page pays 2.00 and the batch another 2.00, which takes 12.50 to 16.50.
  expect(await ana.post('/receiveReward', { taskRecordID: 'u-new-page' })).toMatchObject({ code: 0 })
  expect(await ana.post('/batchReceiveReward', { runtimeStatus: 2 })).toMatchObject({ reward: 2 })
  expect(await ana.get('/user')).toMatchObject({ masterInfo: { cashRewards: '16.50' } })
})

test('what was earned before a campaign ended, or before somebody began to invite, can still be claimed', async () => {
  const { nina, world } = await annaAndNina()
  await nina.post('/invitecode', { inviteCode: 'KELPA1' })
  // With the campaign no longer running, the finished but unclaimed invite task counts as a past
  // reward.
  world.referral.runtimeStatus = 3
  expect(await nina.get('/expiredActivity')).toMatchObject({ pastActivityReward: { hasReward: true, reward: '0.50' } })

  world.referral.runtimeStatus = 1
  // Becoming an inviter stores the 0.50 on the account, so it stays claimable although the status
  // changed again.
  await nina.post('/becomeMaster')
  expect(await nina.get('/currentActivity')).toMatchObject({ pastActivityReward: { reward: '0.50' } })
  expect(await nina.post('/batchReceiveReward', { runtimeStatus: 1 })).toMatchObject({ reward: 0.5 })
  // The first claim emptied the stored amount, so a repeated one pays 0.
  expect(await nina.post('/batchReceiveReward', { runtimeStatus: 1 })).toMatchObject({ reward: 0 })
  expect(await nina.get('/expiredActivity')).toMatchObject({ pastActivityReward: { hasReward: false } })
})
