import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { rootStore } from '@/store/rootStore'
import { resizeImageUrl } from '@/utils/resizeImageUrl'
import { Image } from './Image'

test.each([
  ['moderate portrait', 600, 900, 'cover'],
  ['wide one', 800, 1000, 'contain'],
  ['very tall one', 500, 1000, 'contain'],
])(
  'a product picture, a %s, is measured once and fits the same way in every size',
  async (shape, width, height, fit) => {
    const address = `https://s3.test/${shape}.jpg`
    const showIn = (size: number) =>
      render(
        <Provider store={rootStore}>
          <Image resizeProductImage accessibilityLabel="shoe" source={{ uri: resizeImageUrl(address, size) }} />
        </Provider>,
      )

    showIn(188)
    fireEvent(screen.getByLabelText('shoe'), 'load', { nativeEvent: { source: { width, height } } })
    expect(screen.getByLabelText('shoe')).toHaveProp('contentFit', fit)
    await waitFor(() => expect(rootStore.getState().imageSlice.imageDictionaries[address]).toBe(fit), { timeout: 2000 })

    showIn(380)
    expect(screen.getByLabelText('shoe')).toHaveProp('contentFit', fit)
  },
)

test.each([
  ['https://s3.test/a.jpg', 'https://s3.test/a.jpg?sp=380x'],
  ['https://s3.test/a.jpg?v=1', 'https://s3.test/a.jpg?v=1&sp=380x'],
  ['https://shop.test/a.jpg', 'https://shop.test/a.jpg'],
  ['', ''],
])('%j is asked for as %j', (address, expected) => {
  expect(resizeImageUrl(address, 380)).toBe(expected)
})
