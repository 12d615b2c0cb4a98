import { format } from 'node:util'
import { CommonActions } from '@react-navigation/native'
import { cleanup, render, screen } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { Alert, StyleSheet } from 'react-native'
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

/** What the app reports from here on, and where. */
function errorsAt(place: () => string) {
  const errors: string[] = []
  jest.spyOn(console, 'error').mockImplementation((...details) => {
    const [what, where = ''] = format(...details).split('\n')
    errors.push(`${place()}: ${what} ${where}`)
  })
  return errors
}

/** Android's texts take the touches on them, whatever their style says: those that shall not lie in a view that does. */
const textsInTheWay = () =>
  screen
    .UNSAFE_queryAllByType('Text' as never)
    .filter(({ props }) => StyleSheet.flatten(props.style)?.pointerEvents)
    .map(({ props }) => `"${props.children}" takes touches`)

test.each([
  ['a guest', 'guest'],
  ['a creator', 'u-ana'],
] as const)('%s opens and leaves every screen without an error', async (_, who) => {
  let place = 'start'
  const errors = errorsAt(() => place)

  const app = await openAppOnServices()
  app.comeBackAs(who)
  const opened = new Set<string>()
  rootStore.subscribe(() => opened.add(rootStore.getState().router.currentRouter))
  render(<App />)
  await step()

  for (place of Object.keys(tabs)) await tapPush(place)
  for (place of Object.keys(routes)) {
    await openScreen(place)
    errors.push(...textsInTheWay())
    await tapPush('Data') // sooner drawn than Home
  }
  await step(cleanup)
  await app.close()

  expect(errors).toEqual([])
  const open = Object.entries({ ...tabs, ...routes }).filter(([, { accountOnly }]) => who !== 'guest' || !accountOnly)
  expect([...opened]).toEqual(expect.arrayContaining(open.map(([name]) => name)))
})

test.each([
  [
    'leads a request astray',
    [
      'BioEdit?source=email&id=../../evil',
      'BioEdit?source=email&id=..',
      'BioEdit?source=email&id=x?evil=1',
      'ProductSecond?source=email&activityId=../../evil',
    ],
  ],
  [
    'runs code in a page',
    [
      'PreviewPdf?source=email&url=data:text/html,evil',
      'ProductSecondH5?source=email&uri=javascript:evil()',
      'DataH5?source=email&uri=file:///evil',
    ],
  ],
  [
    'breaks a screen',
    [
      'ProductDetail?source=email&key=__proto__',
      'ProductDetail?source=email&key=toString',
      'StatusPage?source=email&type=constructor',
    ],
  ],
  [
    'without a token asks her to log out',
    ['x?source=register&webUri=x', 'x?source=resetPassword&webUri=https%3A%2F%2Fkelpa.test%3Ftoken%3D'],
  ],
])('no link %s', async (_, links) => {
  let link = ''
  const errors = errorsAt(() => link)
  const question = jest.spyOn(Alert, 'alert')
  const app = await openAppOnServices()
  app.comeBackAs('u-ana')
  render(<App />)
  await step()

  const pages: string[] = []
  for (link of links) {
    await step(() => bridgeEvents.onAppLink.raise(`duvizizovov://${link}`))
    pages.push(...screen.UNSAFE_queryAllByType('WebView' as never).map(view => view.props.source.uri))
  }
  await step(cleanup)
  const requests = await app.requests()
  await app.close()

  expect(errors).toEqual([])
  expect(question).not.toHaveBeenCalled()
  expect(pages.filter(address => !/^https?:/.test(address))).toEqual([])
  expect(requests.filter(({ path, query }) => /\/(evil)?$/.test(path) || 'evil' in Object(query))).toEqual([])
})
