/** @jest-environment node */

import type { Page, Pagination } from '@/types/common'
import type { Collection, CollectionPage, FeedEntry } from '@/types/feed'
import { pictureOfPost } from './seed/shop'
import { newVisitor } from './visitor.fake'

type Feed = Page<FeedEntry> & { pagination: Pagination }

async function anna() {
  const ana = newVisitor()
  await ana.signIn('ana01')
  const feed = async (query = '') => (await ana.get<Feed>(`/main/kelpa/v2/feeds?count=10&${query}`)).body
  const collections = async () => (await ana.get<{ data: Collection[] }>('/main/kelpa/v2/feeds/collections')).body.data
  return { ...ana, feed, collections }
}

const ids = (entries: FeedEntry[]) => entries.map(({ id }) => id)

test('pinned entries lead the feed, and a page repeats and skips nothing after deletions', async () => {
  const ana = await anna()
  const first = await ana.feed()
  expect(first.data.map(({ isTop }) => isTop)).toEqual([true, true, ...Array(8).fill(false)])

  const next = ana.world.accounts['u-ana']?.feed[10]
  await ana.ask('DELETE', `/main/kelpa/v2/feeds/batch?ids=${first.data[4]?.id}&ids=${next?.id}`)
  const second = await ana.feed(`cursor=${first.pagination.cursor}`)
  expect(second).toMatchObject({ data: { length: 3 }, pagination: { cursor: '' } })
  expect(new Set([...ids(first.data), ...ids(second.data)]).size).toBe(13)
})

test('a new post shows to visitors as long as it has products', async () => {
  const ana = await anna()
  const post = await ana.post<{ data: { id: string }[] }>('/main/kelpa/v2/feeds', {
    data: { type: 'Post', data: { data: [pictureOfPost(0)] } },
  })
  const postId = post.body.data[0]?.id
  const seenByVisitors = async () =>
    (await ana.feed('isSharePage=true')).data.some(({ data }) => 'id' in data && data.id === postId)
  expect((await ana.feed()).data[2]).toMatchObject({ type: 'Post', data: { id: postId, status: 'PostUnpublished' } })
  expect(await seenByVisitors()).toBe(false)

  const [skuId, stored] = Object.entries(ana.world.products)[0] ?? []
  const { title, brandName, price, siteName, resource } = stored?.product.sku ?? {}
  const productInfo = { title, brandName, desc: '', images: resource, price, retailer: '', siteName }
  const added = await ana.post<Page<unknown>>(`/main/kelpa/v1/posts/${postId}/products`, {
    data: [{ skuId: Number(skuId), spuId: 1, canonicalUrl: '', from: 'ProductFromWarehouse', productInfo }],
  })
  expect(added.body.data).toHaveLength(1)
  expect(await seenByVisitors()).toBe(true)

  await ana.ask('DELETE', `/main/kelpa/v1/posts/${postId}/products/${skuId}`)
  expect(await seenByVisitors()).toBe(false)
})

test('saving a collection keeps what the app never loaded, and a deleted entry leaves it', async () => {
  const ana = await anna()
  const [summer] = await ana.collections()
  expect(summer).toMatchObject({ name: 'Summer', itemCount: 12 })

  const url = `/main/kelpa/v2/feeds/collection?count=10&id=${summer?.id}`
  const { body } = await ana.get<CollectionPage>(url)
  expect(body).toMatchObject({ data: { data: { length: 10, 0: { isTop: true } } }, page: { total: 12 } })

  const contents = body.data.data.map(({ type, data }, index) => ({
    type,
    sourceId: type === 'Post' ? data.id : data.sku.skuProductId,
    isDeleted: index === 0,
  }))
  await ana.post('/main/kelpa/v2/feeds/collection/content', { id: summer?.id, data: contents })
  expect((await ana.collections())[0]?.itemCount).toBe(11)

  await ana.ask('DELETE', `/main/kelpa/v2/feeds/batch?ids=${body.data.data[1]?.id}`)
  expect((await ana.collections())[0]?.itemCount).toBe(10)
})

test('publishing a page takes the place of the published one, and a thirteenth is refused', async () => {
  const ana = await anna()
  type Pages = { data: { id: string; status: string; parentId: string }[] }
  const pages = async () => (await ana.get<Pages>('/bio/kelpa/v2/bio/templates')).body.data
  expect(await pages()).toMatchObject([{ status: 'Published', parentId: 'module7' }, { status: 'Draft' }])

  const draft = (await pages())[1]
  const save = { parentTemplateId: 'module3', block: [], data: { socials: [], links: [] }, status: 'Published' }
  await ana.post('/bio/kelpa/v2/bio/templates', { ...save, id: draft?.id })
  expect(await pages()).toMatchObject([{ id: draft?.id, status: 'Published' }, { status: 'Draft' }])

  await ana.signIn('old01')
  expect(await ana.post('/bio/kelpa/v2/bio/templates', { ...save, id: null })).toMatchObject({
    status: 400,
    body: { code: 3 },
  })
})
