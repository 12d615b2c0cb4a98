import { expect, test } from './journey'
import type { SavedState } from './phone'

test('the app opens on its five tabs', async ({ app, page }) => {
  await app.open()
  await expect(page.getByRole('tab')).toHaveText(['Home', 'BIO', 'Data', 'Products', 'Retailers'])
  await app.checkScreen()
})

const savedStates: Record<string, SavedState> = {
  'is damaged': { userInfo: '{"loginStatus":"ANON' },
  'is from an older build': { userInfo: {}, home: { creatorCenterData: null }, gone: [1] },
  'has 3 MB': { kelpaStore: { seen: 'x'.repeat(3_000_000) } },
}

for (const [kind, state] of Object.entries(savedStates)) {
  test(`a state that ${kind} opens the app`, async ({ app }) => {
    await app.saveState(state)
    await app.open()
    await app.reload()
  })
}
