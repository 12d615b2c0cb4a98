import { init } from '@sentry/react-native'
import { withCrashReports } from './crash'

jest.mock('@sentry/react-native', () => ({ init: jest.fn(), wrap: (root: unknown) => root }))

test('reports tell which address was asked, and nothing of its query', () => {
  withCrashReports(() => null, 'https://key@crashes.test/1')
  const { beforeBreadcrumb, beforeSendSpan, beforeSend, beforeSendTransaction } =
    jest.mocked(init).mock.calls[0]?.[0] ?? {}
  const url = 'https://kelpa.test/token?client_secret=hidden#hidden'
  const data = {
    method: 'GET',
    url,
    'http.url': url,
    'http.query': '?client_secret=hidden',
    'http.fragment': '#hidden',
  }
  const reports = [
    beforeBreadcrumb?.({ category: 'xhr', data }),
    beforeSendSpan?.({ data } as never),
    beforeSend?.({ type: undefined, breadcrumbs: [{ data }] }, {}),
    beforeSendTransaction?.({ type: 'transaction', breadcrumbs: [{ data }] }, {}),
  ]
  for (const report of reports) {
    expect(JSON.stringify(report)).toContain('https://kelpa.test/token"')
    expect(JSON.stringify(report)).not.toContain('hidden')
  }
})
