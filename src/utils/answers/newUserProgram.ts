import type { BubbleMessage, GiftPicture, ProgramRewards, TrafficSource } from '@/types/activityPop'
import { flag, listOf, maybe, number, type Reader, recordOf, text } from '@/utils/read'

const dollars: Reader<string> = value => text(value) || '0'

export const programRewards = recordOf<ProgramRewards>({
  totalReward: dollars,
  signUpReward: dollars,
  programReward: dollars,
  firstOrderReward: dollars,
})

export const question = recordOf<{ items: TrafficSource[] }>({
  items: listOf(recordOf({ title: text, socialTraffic: number })),
})
export const questionStatus = recordOf<{ needAnswer: number }>({ needAnswer: number })
export const activityMaster = recordOf<{ master: boolean }>({ master: flag })

export const giftPicture = recordOf<GiftPicture>({ imageURL: text, imageFoldUrl: maybe(text), directURL: text })
export const bubbleMessages = listOf(recordOf<BubbleMessage>({ msg: text, remindType: number }))
