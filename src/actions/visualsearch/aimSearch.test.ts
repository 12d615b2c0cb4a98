import { setVisualSearchFrom } from '@/store/camera'
import { setCurrentProductEditPosition } from '@/store/editorPosition'
import { rootStore } from '@/store/rootStore'
import { aimSearch } from './aimSearch'

test.each([
  ['', 'FOR_REATILERS_SHOW', 'FOR_KELPA_STORE'],
  ['', 'FOR_BIO', 'FOR_BIO'],
  ['POST', 'FOR_KELPA_STORE', 'FOR_BIO'],
  ['PRODUCT', 'FOR_BIO', 'FOR_KELPA_STORE'],
] as const)('a search by picture that began at "%s", after %s, ends in the list %s', (origin, last, list) => {
  rootStore.dispatch(setVisualSearchFrom(origin))
  rootStore.dispatch(setCurrentProductEditPosition(last))
  rootStore.dispatch(aimSearch())
  expect(rootStore.getState().editorPosition.currentProductEditPosition).toBe(list)
})
