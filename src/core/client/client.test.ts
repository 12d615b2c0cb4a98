import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { keyValueStore } from '@/platform/storage/keyValueStore'
import { record } from '@/utils/read'
import { sleep } from '@/utils/sleep'
import { withAppName } from './AppUserAgent'
import { _delete, _get, _post, _put, removePendingRequestImmediately } from './client'
import { commonRequestHeaders } from './commonRequestHeaders'
import { cancelAccountRequests } from './pendingRequests'
import { prepareRequest } from './prepareRequest'
import { requestFailure } from './requestFailure'

beforeEach(() => {
  const bases = { VITE_HOST: 'main:', OAUTH_BASE_URL: 'auth:', USER_BASE_URL: 'user:', BIO_BASE_URL: 'bio:' }
  jest.replaceProperty(process, 'env', { ...process.env, ...bases })
})
afterEach(() => jest.restoreAllMocks())

test.each([
  ['lists as repeated keys', 'get', { data: { a: [1, 2], b: 'x y', c: '' } }, 'main:/p?a=1&a=2&b=x%20y&c='],
  ['nested records', 'get', { data: { a: { b: true } } }, 'main:/p?a%5Bb%5D=true'],
  ['lists with their indexes', 'delete', { data: { a: [1, 2] } }, 'main:/p?a%5B0%5D=1&a%5B1%5D=2'],
  ['an empty query', 'get', { data: {} }, 'main:/p'],
  ['no query', 'get', {}, 'main:/p'],
  ['a service named beside the query', 'get', { user: true, data: { a: 1 } }, 'user:/p?a=1'],
  ['a service named in the query', 'get', { data: { bio: true, a: 1 } }, 'bio:/p?a=1'],
] as const)('an address carries %s', (_, method, options, url) => {
  expect(prepareRequest(method, { apiUrl: '/p', ...options }).request).toMatchObject({ url, data: undefined })
})

test.each([
  ['auth', { auth: true }, 'auth:/p', false],
  ['authhavetoken', { authhavetoken: true }, 'auth:/p', true],
  ['host', { host: 'else:' }, 'else:/p', true],
])('"%s" picks the service and is not part of the body', (_, routing, url, needsToken) => {
  const prepared = prepareRequest('post', { apiUrl: '/p', ...routing, headers: { a: 'b' }, data: 1, name: 'Ana' })
  expect(prepared).toMatchObject({ request: { url }, needsToken })
  expect(prepared.request.data).toEqual({ data: 1, name: 'Ana' })
  expect(prepared.request.headers.get('a')).toBe('b')
})

test('every request tells the device, its zone and whether it belongs to a test', async () => {
  const headers = async () => {
    const own = { 'x-qv-account-type': 'mine', 'X-Own': 'yes' }
    const { headers } = prepareRequest('get', { apiUrl: '/p', headers: own }).request
    return headers.set(await commonRequestHeaders()).toJSON()
  }
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-330)
  expect(await headers()).toMatchObject({ 'X-Own': 'yes', timeZoneVal: '5.5' })
  expect(await headers()).not.toHaveProperty('X-QV-App-Device-Id')

  await keyValueStore.set('deviceId', '"abc"')
  await keyValueStore.set('KELPA_SWITCH_TEST_MODE', 'true')
  expect(Object.values(await headers())).toEqual(expect.arrayContaining(['abc', 'TestAccountType']))
  await keyValueStore.set('KELPA_SWITCH_TEST_MODE', 'TRUE')
  expect(Object.values(await headers())).toContain('NorMalAccountType')
})

test.each([
  ['A/1.2.3.4 B C', 'B C DuvizIzoVov/1.2.3'],
  ['A/1.2.3', ''],
])('the user agent "%s" names the app as "%s"', (system, text) => {
  expect(withAppName(system)).toBe(text)
})

describe('requests under way', () => {
  const server = createServer(({ url }, response) => {
    const answer = { '/list': '[]', '/page': '<!DOCTYPE html>' }[url ?? ''] ?? '{}'
    setTimeout(() => response.writeHead(200, { 'Content-Type': 'application/json' }).end(answer), 30)
  })
  beforeAll(() => new Promise<void>(resolve => server.listen(resolve)))
  afterAll(() => server.close())
  beforeEach(() => {
    process.env.VITE_HOST = `http://localhost:${(server.address() as AddressInfo).port}`
    process.env.USER_BASE_URL = `${process.env.VITE_HOST}/user`
  })

  const outcome = (request: Promise<unknown>) =>
    request.then(
      () => 'answered',
      error => (requestFailure(error).isCanceled ? 'canceled' : 'failed'),
    )

  const METRICS = '/kelpa/v3/metrics/user/core'

  test.each<[string, () => Promise<unknown>[], string[]]>([
    ['the same', () => [_get({ apiUrl: '/a' }), _get({ apiUrl: '/a' })], ['canceled', 'answered']],
    ['another query', () => [_get({ apiUrl: '/a', data: { p: 1 } }), _get({ apiUrl: '/a' })], ['answered', 'answered']],
    ['another method', () => [_delete({ apiUrl: '/a' }), _put({ apiUrl: '/a' })], ['answered', 'answered']],
    [
      'another purpose',
      () => [_post({ apiUrl: '/a', purpose: 'feed' }), _post({ apiUrl: '/a', purpose: 'results' })],
      ['answered', 'answered'],
    ],
    ['another body', () => [_post({ apiUrl: '/a', b: 1 }), _post({ apiUrl: '/a', b: 2 })], ['canceled', 'answered']],
    [
      'places in a line',
      () => [_post({ apiUrl: '/a', inTurn: true, b: 1 }), _post({ apiUrl: '/a', inTurn: true, b: 2 })],
      ['answered', 'answered'],
    ],
    ['an exempt path', () => [_get({ apiUrl: METRICS }), _get({ apiUrl: METRICS })], ['answered', 'answered']],
  ])('of two requests with %s', async (_, send, outcomes) => {
    expect(await Promise.all(send().map(outcome))).toEqual(outcomes)
  })

  test('a screen that closes cancels what it asked of the main service', async () => {
    const requests = [
      _get({ apiUrl: '/a', data: { p: 1 } }),
      _post({ apiUrl: '/a' }),
      _get({ apiUrl: '/b', user: true }),
    ]
    const outcomes = Promise.all(requests.map(outcome))
    await sleep(10)
    removePendingRequestImmediately([
      { method: 'get', url: '/a?p=1' },
      { method: 'post', url: '' },
      { method: 'get', url: '/b' },
    ])
    expect(await outcomes).toEqual(['canceled', 'answered', 'answered'])
  })

  test('nothing that was asked for an account reaches the next one, however far it has come', async () => {
    const requests = [
      _post({ apiUrl: '/a', inTurn: true }),
      _post({ apiUrl: '/a', inTurn: true }),
      _get({ apiUrl: '/a' }),
    ]
    const upload = _post({ apiUrl: '/b', signal: new AbortController().signal })
    const outcomes = Promise.all([...requests, upload].map(outcome))
    cancelAccountRequests()
    expect(await outcomes).toEqual(Array(4).fill('canceled'))
  })

  const circular: { self?: object } = {}
  circular.self = circular

  test.each([
    ['cannot be written', () => _get({ apiUrl: '/a', data: circular })],
    ['is answered without a record', () => _get({ apiUrl: '/list' }, record)],
    ['is answered with a web page', () => _post({ apiUrl: '/page' })],
  ])('a request that %s has failed', async (_, send) => {
    jest.spyOn(console, 'error').mockImplementation()
    expect(await outcome(send())).toBe('failed')
  })
})
