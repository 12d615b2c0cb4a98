import { getAsyncStorage, removeAsyncStorage, saveAsyncStorage } from './asyncStorage'

const done = (start: (onDone: () => void) => void) => new Promise<void>(start)

test('a removed text is gone', async () => {
  await done(onDone => saveAsyncStorage('mark', 'yes', onDone))
  await done(onDone => removeAsyncStorage('mark', onDone))
  expect(await new Promise(onValue => getAsyncStorage('mark', onValue))).toBeNull()
})
