import { act } from '@testing-library/react-native'
import type { ComponentType } from 'react'
import { AppRegistry } from 'react-native'
import { transport } from '@/core/client/send'

// What the app does again and again would go on after the tests.
const repeated = jest.spyOn(global, 'setInterval')
afterAll(() => {
  for (const { value } of repeated.mock.results) clearInterval(value)
})

/** The app as a phone starts it. */
export async function installedApp() {
  const register = jest.spyOn(AppRegistry, 'registerComponent')
  await import('../index')
  return register.mock.calls[0]?.[1]() as ComponentType
}

let unanswered = 0
const request = transport.request.bind(transport)
transport.request = async options => {
  unanswered++
  try {
    return await request(options)
  } finally {
    unanswered--
  }
}

/** Does something and waits until its screen is drawn and every answer has come. */
export async function step(action = () => {}) {
  await act(async () => action())
  do await act(() => new Promise(resolve => setTimeout(resolve, 20)))
  while (unanswered)
}
