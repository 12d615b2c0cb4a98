import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { pictures } from '@/platform/storage/pictures'
import { setMentionVisible } from '@/store/mention'
import { rootStore } from '@/store/rootStore'
import { downloadLocalImage } from './sharePicture'

jest.mock('@/platform/storage/pictures', () => ({
  pictures: { galleryAccess: async () => 'granted', saveToGallery: jest.fn() },
}))

test('a card is called saved only when the gallery has it', async () => {
  jest.mocked(pictures.saveToGallery).mockRejectedValueOnce(new Error('full')).mockResolvedValueOnce()
  const told = []
  for (const _ of ['lost', 'saved']) {
    rootStore.dispatch(setMentionVisible(false))
    await downloadLocalImage('https://cards.test/1.png')
    told.push(rootStore.getState().mention.mentionText)
  }
  expect(told).toEqual([OFFLINEDESC.SAVEERROR, 'Card saved'])
})
