import { act, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { setRange, setSocialTypeChecks } from '@/store/data'
import { setFetchingMetricsUserCore } from '@/store/dataCoreMetricsSlice'
import { rootStore } from '@/store/rootStore'
import { CoreMetrics } from './CoreMetrics'

jest.mock('./MetricsChartView', () => ({ MetricsChartView: () => null })) // a browser draws it

appForEachTest('u-ana')

test('what was asked for other platforms does not show when it comes after a new choice', async () => {
  rootStore.dispatch(setRange({ beginDate: Date.now(), endDate: Date.now(), socialTypeChecks: ['SocialTikTok'] }))
  render(
    <Provider store={rootStore}>
      <CoreMetrics />
    </Provider>,
  )
  await screen.findByText('Commissions')

  act(() => void rootStore.dispatch(setSocialTypeChecks(['SocialAll'])))
  act(() => void rootStore.dispatch(setFetchingMetricsUserCore(false))) // as an answer does
  expect(screen.queryByText('Commissions')).toBeNull()
  await screen.findByText('Commissions')
})
