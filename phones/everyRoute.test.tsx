import { format } from 'node:util'
import { CommonActions } from '@react-navigation/native'
import { cleanup, render } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { openAppOnServices } from '@/actions/appOnServices.fake'
import { navigation } from '@/app/navigation'
import { routes, tabs } from '@/app/routes'
import { bridgeEvents } from '@/platform/system/bridgeEvents'
import { rootStore } from '@/store/rootStore'
import { installedApp, step } from './phone'

let App: ComponentType

beforeAll(async () => {
  App = await installedApp()
})

const tapPush = (routerName: string) =>
  step(() => bridgeEvents.onSendPushInfo.raise({ title: 'New', body: 'Look', messageId: routerName, routerName }))

/** Also those that a push leads past, for want of their parameters. */
const openScreen = (name: string) => step(() => navigation.dispatch(CommonActions.navigate(name)))

test.each([
  ['a guest', 'guest'],
  ['a creator', 'u-ana'],
] as const)('%s opens and leaves every screen without an error', async (_, who) => {
  const errors: string[] = []
  let place = 'start'
  jest.spyOn(console, 'error').mockImplementation((...details) => {
    const [what, where] = format(...details).split('\n')
    errors.push(`${place}: ${what} ${where}`)
  })

  const app = await openAppOnServices()
  app.comeBackAs(who)
  const opened = new Set<string>()
  rootStore.subscribe(() => opened.add(rootStore.getState().router.currentRouter))
  render(<App />)
  await step()

  for (place of Object.keys(tabs)) await tapPush(place)
  for (place of Object.keys(routes)) {
    await openScreen(place)
    await tapPush('Data') // sooner drawn than Home
  }
  await step(cleanup)
  await app.close()

  expect(errors).toEqual([])
  expect([...opened]).toEqual(expect.arrayContaining(Object.keys({ ...tabs, ...routes })))
})
