import { getShareCard, type ShareCardRequest } from '@/actions/app/share'
import { shareIG } from '@/actions/app/sharePicture'
import { whileLoading } from '@/actions/whileLoading'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { useAppDispatch } from '@/store/rootStore'

/** Has a card drawn and hands it to Instagram. */
export function useInstagram() {
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  return async (card: ShareCardRequest) => {
    const { url } = await whileLoading(() => dispatch(getShareCard({ ...card, fixed: true })).unwrap())
    if (url) moveOn(() => void shareIG(url))
  }
}
