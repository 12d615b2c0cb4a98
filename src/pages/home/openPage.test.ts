import { openPage } from './openPage'

const opened = (name: string, params: Parameters<typeof openPage>[2]) => {
  const dispatch = jest.fn()
  const routeNames = ['TabNavigation', 'StatusPage', 'WebViewScreen', 'Retailers']
  openPage({ dispatch, getState: () => ({ routeNames }) } as never, name, params)
  return dispatch.mock.calls[0]?.[0].payload
}

test('a link cannot bring a login or run code', () => {
  expect(opened('StatusPage', { type: '3', result: { auth: { accessToken: 'x' } } })).toEqual({
    name: 'StatusPage',
    params: { type: '3' },
  })
  expect(opened('WebViewScreen', { uri: 'javascript:alert(1)', title: 'A' })).toEqual({
    name: 'WebViewScreen',
    params: { title: 'A' },
  })
  expect(opened('WebViewScreen', { uri: 'https%3A%2F%2Fkelpa.test%2Fnews' })).toEqual({
    name: 'WebViewScreen',
    params: { uri: 'https://kelpa.test/news' },
  })
})

test.each(['Nowhere', '', 'constructor'])('the unknown name "%s" opens nothing', name => {
  expect(opened(name, {})).toBeUndefined()
})
