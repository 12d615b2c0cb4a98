import { NavigationContainer } from '@react-navigation/native'
import { act, render } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { whileLoading } from '@/actions/whileLoading'
import { trackPageExposure, trackPageLoad } from '@/core/tracking/track'
import { rootStore } from '@/store/rootStore'
import { setLocalpvid } from '@/store/trackUtil'
import { navigation } from './navigation'
import { RootNavigator } from './RootNavigator'

const mockOpening = () => {
  trackPageExposure(rootStore.dispatch, { eventName: 'terms_expo', spmCurr: '' })
  void whileLoading(() => new Promise(() => {}))
}
jest.mock('./routes', () => {
  const { useEffect } = jest.requireActual('react')
  const { pageEvents } = jest.requireActual('@/core/tracking/pageEvents')
  const Terms = () => {
    useEffect(mockOpening, [])
    return null
  }
  const Home = () => null
  return {
    tabs: { Home: { component: Home, header: null, events: pageEvents('home', 'home_pv', 'bounce_home') } },
    routes: { Terms: { component: Terms, events: pageEvents('terms', 'terms_pv', 'bounce_terms') } },
  }
})

test('a stay lasts until the page is left, and what the next page does at once belongs to it', async () => {
  jest.useFakeTimers({ now: 1_000_000 })
  const { dispatch, getState } = rootStore
  render(
    <Provider store={rootStore}>
      <NavigationContainer ref={navigation}>
        <RootNavigator />
      </NavigationContainer>
    </Provider>,
  )
  dispatch(setLocalpvid('home-view'))
  trackPageLoad(dispatch, { eventName: 'home_pv', spmCurr: '' })
  jest.setSystemTime(1_004_000)
  await act(async () => navigation.navigate('Terms'))

  const { localpvid } = getState().trackUtil
  expect(localpvid).not.toBe('home-view')
  expect(getState().track.trackData.map(({ event_info }) => event_info)).toMatchObject([
    { event_name: 'home_pv', pvid: 'home-view' },
    { event_name: 'bounce_home', pvid: 'home-view', event_data: '{"stay_time":4000}' },
    { event_name: 'terms_pv', pvid: localpvid },
    { event_name: 'terms_expo', pvid: localpvid },
  ])
  expect(getState().loading.loadingVisible).toMatchObject([{ screen: 'Terms' }])
})
