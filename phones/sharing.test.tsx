import { CommonActions } from '@react-navigation/native'
import { cleanup, fireEvent, render, screen } from '@testing-library/react-native'
import { Asset, getPermissionsAsync } from 'expo-media-library'
// biome-ignore lint/correctness/useReactNativePlatformComponents: only Android asks with it
import { Alert, Linking, PermissionsAndroid, Platform } from 'react-native'
import Share from 'react-native-share'
import { openAppOnServices } from '@/actions/appOnServices.fake'
import { searchProduct } from '@/actions/product/product'
import { openProduct } from '@/actions/store/recommend'
import { navigation } from '@/app/navigation'
import { rootStore } from '@/store/rootStore'
import type { Product } from '@/types/product'
import { installedApp, step } from './phone'

jest.mock('expo-media-library', () => ({
  Asset: { create: jest.fn(async () => ({ id: 'ph://1' })) },
  getPermissionsAsync: jest.fn(),
}))
jest.mock('react-native-share', () => ({
  __esModule: true,
  default: { isPackageInstalled: async () => ({ isInstalled: true }), shareSingle: jest.fn() },
  Social: { Instagram: 'instagram' },
}))

/** What the creator has told the system about her photos. */
function letIntoGallery(granted: boolean) {
  jest.mocked(getPermissionsAsync).mockResolvedValue({ granted, canAskAgain: false } as never)
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(granted)
  jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue(granted ? 'granted' : 'never_ask_again')
}

const press = (name: string) => step(() => void fireEvent.press(screen.getByRole('button', { name })))

test("a product's card reaches the gallery and Instagram, if the phone lets it", async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(32)
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true)
  const alert = jest.spyOn(Alert, 'alert')
  const App = await installedApp()
  const app = await openAppOnServices()
  app.comeBackAs('u-ana')
  render(<App />)
  await step()
  await step(() => void rootStore.dispatch(searchProduct()))
  const item = rootStore.getState().product.productList.data?.[0] as Product
  const key = rootStore.dispatch(openProduct({ item, index: 0, from: 'KELPA_STORE' }))
  await step(() => navigation.dispatch(CommonActions.navigate('ProductDetail', { key })))

  const saveCard = async () => {
    await press('Share')
    await press('KELPA card')
    await press('Save')
  }
  letIntoGallery(false)
  await saveCard()
  await saveCard() // Android's own dialog says enough the first time
  expect(alert).toHaveBeenLastCalledWith('Cannot Save Image', expect.anything(), expect.anything(), expect.anything())
  expect(Asset.create).not.toHaveBeenCalled()

  letIntoGallery(true)
  await saveCard()
  expect(Asset.create).toHaveBeenCalledWith(expect.stringMatching(/^file:.*\.jpg$/))
  expect(screen.getByText('Card saved')).toBeOnTheScreen()

  await press('Share')
  await press('Instagram')
  const url = Platform.OS === 'ios' ? 'ph://1' : expect.stringMatching(/^file:.*\.jpg$/)
  expect(Share.shareSingle).toHaveBeenCalledWith(expect.objectContaining({ url }))
  await step(cleanup)
  await app.close()
})
