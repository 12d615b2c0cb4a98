import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { rootStore } from '@/store/rootStore'
import { CInputDemo } from './CInputDemo'
import { CVideo } from './CVideo'
import { translate } from './translate'

// These samples stand on no page, where somebody would see them fail.

test('a text that is typed stays in its field', () => {
  render(
    <Provider store={rootStore}>
      <CInputDemo />
    </Provider>,
  )
  const field = screen.getByPlaceholderText('write something')
  fireEvent.changeText(field, 'Hello')
  expect(field.props.value).toBe('Hello')
})

test('only the first video is asked for with headers', () => {
  jest.replaceProperty(process, 'env', { ...process.env, DEMO_VIDEO_URL: 'https://media.test/clip.mp4' })
  render(<CVideo />)
  const sources = screen.UNSAFE_getAllByType('WebView' as never).map(({ props }) => props.source)
  expect(sources).toEqual([
    { uri: 'https://media.test/clip.mp4', headers: expect.objectContaining({ 'X-Custom-Header': expect.any(String) }) },
    { uri: 'https://media.test/clip.mp4' },
  ])
})

test.each([
  ['appName', 'DuvizIzoVov'],
  ['signIn.title', 'welcome'],
  ['signIn.none', 'signIn.none'],
])('%s reads "%s"', (path, text) => {
  expect(translate(path)).toBe(text)
})
