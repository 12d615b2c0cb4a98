import type { ActivityTab, RetailerFloor, StoreFloor } from '@/types/floors'
import { listOf, maybe, number, recordOf, text } from '@/utils/read'
import { product } from './product'
import { retailer } from './retailers'

export const storeFloor = recordOf<StoreFloor>({
  id: text,
  type: text,
  title: text,
  link: text,
  linkType: text,
  banners: maybe(listOf(recordOf({ image: text, title: text, link: text, linkType: text }))),
  products: maybe(listOf(recordOf({ data: product }))),
})

export const activityTab = recordOf<ActivityTab>({ id: text, title: text })

const slide = recordOf({ '@type': text, image: text, link: text, landingPic: text })

const collection = recordOf({
  '@type': text,
  title: text,
  retailers: listOf(recordOf({ rank: number, picture: text, description: text, promotionCode: text, data: retailer })),
})

/** The tab draws whatever has retailers. */
const isCollection = (value: unknown) =>
  'retailers' in Object(value) || text(Object(value)['@type']).endsWith('.RetailerCollection')

export const retailerFloor = recordOf<RetailerFloor>({
  templateType: text,
  data: recordOf({
    resources: listOf(value => (isCollection(value) ? collection : slide)(value)),
  }),
})
