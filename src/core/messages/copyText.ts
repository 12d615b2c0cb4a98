import { setStringAsync } from 'expo-clipboard'
import type { AppDispatch } from '@/store/rootStore'
import { showMention } from './showMention'

/** Puts a text on the clipboard, and says so in the given words. */
export const copyText = (text: string, mentionText: string) => (dispatch: AppDispatch) => {
  void setStringAsync(text)
  void dispatch(showMention({ mentionText }))
}
