import { keyValueStore } from '@/platform/storage/keyValueStore'
import { StorageUtil } from './StorageUtil'

test('values come back as they were saved, and what is missing or damaged counts as never saved', async () => {
  await StorageUtil.save([
    ['zero', 0],
    ['text', 'true'],
    ['record', { a: 1 }],
  ])
  expect(await keyValueStore.get('text')).toBe('"true"')
  expect(await StorageUtil.get(['zero', 'absent', 'text', 'record'])).toEqual([0, undefined, 'true', { a: 1 }])

  await keyValueStore.set('damaged', '{"a":')
  expect(await StorageUtil.get('damaged')).toBeUndefined()
  await StorageUtil.delete(['zero', 'text'])
  expect(await StorageUtil.keys()).toEqual(['record', 'damaged'])
})

test('a record takes in new fields, a list new items, and nothing else can be appended to', async () => {
  await StorageUtil.update('device', { brand: 'A', model: 'x' })
  await StorageUtil.update('device', { model: 'y' })
  expect(await StorageUtil.get('device')).toEqual({ brand: 'A', model: 'y' })

  await StorageUtil.push('list', 1)
  await StorageUtil.push('list', 2)
  expect(await StorageUtil.get('list')).toEqual([1, 2])
  await expect(StorageUtil.push('device', 1)).rejects.toThrow(
    'Existing value for key "device" must be of type null or Array, received object.',
  )
})
