import type { Page } from '@playwright/test'
import { expect, test } from './journey'
import type { World } from './services'

const ANA = 'ana@example.com'

const posts = ({ records }: World) =>
  (records.accounts['u-ana']?.feed ?? []).flatMap(entry => (entry.type === 'Post' ? [entry] : []))

/** Goes where the editor leads for products: for a post, or without one for the shop. */
async function pickFor(page: Page, post?: object) {
  await page.evaluate(item => {
    const { dispatch } = window.kelpaTest.store
    const set = (type: string, payload: unknown) => dispatch({ type, payload } as never)
    set('EditorPosition/setCurrentProductEditPosition', 'FOR_BIO')
    set('EditorPosition/setCurrentSearchPosition', item ? 'ADD_PRODUCT_TO_POST' : 'ADD_PRODUCT_TO_MASONRY')
    set('Post/setCurrentEditPost', item ? { item, index: 0 } : {})
  }, post)
}

const row = (page: Page, name: string) => page.getByRole('checkbox', { name })

test('the first products of a post publish it; they were found by keyword', async ({ app, page, world }) => {
  await app.signIn(ANA)
  const empty = posts(world).find(({ data }) => !data.products.length)
  await pickFor(page, empty)
  await app.openScreen('BioSearch', { from: 'post' })
  await app.checkScreen()
  await page.getByText('dress', { exact: true }).tap()
  await row(page, 'Garden Midi Dress').tap()
  await row(page, 'Linen Maxi Dress').tap()
  await expect(page.getByText('You can add 22 more products to this post.')).toBeVisible()
  await app.checkScreen()

  await page.getByRole('button', { name: 'Add to post ｜ 2' }).tap()
  await expect(page.getByText('Post published.')).toBeVisible()
  await page.getByText('OK', { exact: true }).tap()
  await expect(row(page, 'Garden Midi Dress')).toBeHidden()
  const post = posts(world).find(({ id }) => id === empty?.id)
  expect(post?.data.products.map(({ sku }) => sku.title)).toEqual(['Linen Maxi Dress', 'Garden Midi Dress'])
})
