import { randomUUID } from 'node:crypto'
import type { FastifyInstance } from 'fastify'
import type { BillSummary, SourceType } from '@/types/money'
import { HERE } from '../http/addresses'
import { Refusal } from '../http/refusals'
import { MAILED_CODE, mailCode } from '../mails'
import { numberedPage, type PageQuery } from '../paging'
import { type Account, now, type StoredTransaction, type TransactionState, type World } from '../world'

interface Span {
  /** A bound of 0 is none. */
  startUtc?: string
  endUtc?: string
}

interface TransactionQuery extends PageQuery, Span {
  sortField?: 'DATE' | 'AMOUNT' | 'UPDATED'
  sortOrder?: 'ASC' | 'DESC'
  sourceType?: SourceType | SourceType[]
  state?: string | string[]
}

const SOURCES: SourceType[] = ['SourceTypeOrder', 'SourceTypeActivity', 'SourceTypeWithdrawal']
/** The app knows this refusal by its text. */
const NO_ATTEMPTS_LEFT = 'You have reached the maximum attempts. Please try again tomorrow.'

/** What a creator has earned and been paid. Every figure is a sum of the account's transactions. */
export function billService(server: FastifyInstance, world: World) {
  server.get<{ Querystring: Span }>('/kelpa/v2/bill/summary', ({ account, query }) => summary(account, query))

  server.get('/kelpa/v1/bill/summary', ({ account }) => ({
    ...summary(account, {}),
    currentBalance: balance(account),
  }))

  server.get<{ Querystring: TransactionQuery }>('/kelpa/v1/bill/transactions', ({ account, query }) => {
    const found = account.transactions.filter(
      transaction =>
        isAmong(query.sourceType, transaction.sourceType) &&
        isAmong(query.state, transaction.state) &&
        isWithin(transaction[query.sortField === 'UPDATED' ? 'updatedUtc' : 'eventStartUtc'], query),
    )
    return { data: numberedPage(sorted(found, query), query), pagination: { total: found.length } }
  })

  server.get<{ Querystring: TransactionQuery }>('/kelpa/v1/bill/withdraw', ({ account, query }) => {
    const states = [query.state ?? 'All'].flat()
    const found = account.transactions.filter(
      ({ sourceType, state, eventStartUtc }) =>
        sourceType === 'SourceTypeWithdrawal' &&
        (states.includes('All') || withdrawalStates[state].some(name => states.includes(name))) &&
        isWithin(eventStartUtc, query),
    )
    const pagination = { total: found.length, count: Number(query.count ?? 15) }
    return { data: numberedPage(sorted(found, query), query), pagination }
  })

  // The first step mails a code, the second one brings it back.
  server.post<{ Body: { verifyCode?: string } }>('/kelpa/v1/bill/withdraw', ({ account, body: { verifyCode } }) => {
    if (account.codeAttemptsLeft === 0) throw new Refusal(3, NO_ATTEMPTS_LEFT)
    if (!verifyCode) {
      mailCode(world, account.user.email, 'Your withdrawal code')
      return { token: randomUUID() }
    }
    if (verifyCode !== MAILED_CODE) {
      const remainder = --account.codeAttemptsLeft
      throw remainder ? new Refusal(3, 'Wrong code.', 400, [{ remainder }]) : new Refusal(3, NO_ATTEMPTS_LEFT)
    }
    account.transactions.unshift({
      amount: balance(account),
      action: 'TransactionActionOut',
      sourceType: 'SourceTypeWithdrawal',
      state: 'TransactionStatePending',
      eventStartUtc: now(),
      updatedUtc: now(),
      extra: { payAccount: account.user.withdrawalAccount, payPlatform: 'PayPal', payFee: 25 },
    })
    return {}
  })

  server.get('/kelpa/v1/bill/oauth/paypal/authorize', ({ account }) => ({
    uri: `${HERE}/pages/paypal/login?account=${account.user.id}`,
  }))
  server.post('/kelpa/v1/bill/oauth/paypal/disconnect', ({ account }) => {
    account.user.withdrawalAccount = ''
    return {}
  })
}

const isAmong = (chosen: string | string[] | undefined, value: string) => !chosen || [chosen].flat().includes(value)

const isWithin = (time: number, { startUtc, endUtc }: Span) =>
  time >= Number(startUtc ?? 0) && (!Number(endUtc) || time <= Number(endUtc))

function sumOf(account: Account, sourceType: SourceType, state: TransactionState, span: Span = {}) {
  return account.transactions
    .filter(one => one.sourceType === sourceType && one.state === state && isWithin(one.eventStartUtc, span))
    .reduce((sum, { amount }) => sum + amount, 0)
}

const summary = (account: Account, span: Span): BillSummary => ({
  amount: SOURCES.map(sourceType => ({
    sourceType,
    successAmount: sumOf(account, sourceType, 'TransactionStateSuccess', span),
    pendingAmount: sumOf(account, sourceType, 'TransactionStatePending', span),
    failureAmount: sumOf(account, sourceType, 'TransactionStateFailure', span),
  })),
})

const balance = (account: Account) =>
  sumOf(account, 'SourceTypeOrder', 'TransactionStateSuccess') +
  sumOf(account, 'SourceTypeActivity', 'TransactionStateSuccess') -
  sumOf(account, 'SourceTypeWithdrawal', 'TransactionStateSuccess')

function sorted(transactions: StoredTransaction[], { sortField = 'DATE', sortOrder = 'DESC' }: TransactionQuery) {
  const field = ({ AMOUNT: 'amount', UPDATED: 'updatedUtc', DATE: 'eventStartUtc' } as const)[sortField]
  const direction = sortOrder === 'ASC' ? 1 : -1
  return [...transactions].sort((one, other) => direction * (one[field] - other[field]))
}

const withdrawalStates: Record<TransactionState, string[]> = {
  TransactionStatePending: ['WithdrawalStatePending', 'WithdrawalStateProcessing'],
  TransactionStateSuccess: ['WithdrawalStateSuccess'],
  TransactionStateFailure: ['WithdrawalStateFailure', 'WithdrawalStateClosed'],
}
