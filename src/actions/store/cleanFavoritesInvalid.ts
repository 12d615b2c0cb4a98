import { whileLoading } from '@/actions/whileLoading'
import { _delete } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { showMention } from '@/core/messages/showMention'
import { tellFailure } from '@/core/messages/tellFailure'
import { createAppAsyncThunk } from '@/store/rootStore'
import { searchMySaved } from './search'

/** Takes products that can't be bought any more out of "My saved". */
export const cleanFavoritesInvalid = createAppAsyncThunk(
  'KelpaStore/cleanFavoritesInvalid',
  async (_: undefined, { dispatch }) => {
    const tell = (mentionText: string) => void dispatch(showMention({ mentionText }))
    return whileLoading(async () => {
      try {
        await _delete({ apiUrl: '/kelpa/v2/product-gateway/favorites/invalid' })
        void dispatch(searchMySaved())
        tell('Invalid products removed.')
      } catch (error) {
        const failure = requestFailure(error)
        if (failure.isRefusal) tell('No invalid products found.')
        else dispatch(tellFailure(failure, 'OFFINTERENT'))
      }
    })
  },
)
