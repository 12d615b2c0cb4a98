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
  (_: undefined, { dispatch }) =>
    whileLoading(async () => {
      try {
        await _delete({ apiUrl: '/kelpa/v2/product-gateway/favorites/invalid' })
        void dispatch(searchMySaved())
        void dispatch(showMention({ mentionText: 'Invalid products removed.' }))
      } catch (error) {
        const failure = requestFailure(error)
        if (failure.isRefusal) void dispatch(showMention({ mentionText: 'No invalid products found.' }))
        else dispatch(tellFailure(failure, 'OFFINTERENT'))
      }
    }),
)
