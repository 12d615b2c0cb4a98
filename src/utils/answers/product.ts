import type { Page } from '@/types/common'
import type { Brand, Category, Commission, ConvertAnswer, Picture, Product, ProductPage } from '@/types/product'
import { flag, listOf, maybe, number, type Reader, recordOf, text, word } from '@/utils/read'
import { uniqueProducts } from '@/utils/uniqueProducts'
import { pagination } from './page'
import { rateRow, retailer } from './retailers'

const picture = recordOf<Picture>({
  '@type': maybe(text),
  id: text,
  originalUrl: text,
  largeUrl: text,
  mediumUrl: text,
  smallUrl: text,
  width: number,
  height: number,
  nanoid: maybe(text),
})

/** Shown as it came, "7.50" and "5-8" too. */
const figure: Reader<number | string> = value => (typeof value === 'string' ? value : number(value))

/** An empty symbol is meant; a missing one stands for dollars. */
const priceSymbol: Reader<string> = value => text(value ?? '$')

const commission = recordOf<Commission>({
  commissionType: text,
  commissionMax: maybe(figure),
  commissionAmountMax: number,
  currencySymbol: text,
  currencyCode: text,
  countries: maybe(listOf(text)),
  lockDescription: text,
  detail: listOf(rateRow),
})

export const product: Reader<Product> = recordOf<Omit<Product, 'checked' | 'fetchingProductDelete'>>({
  sku: recordOf({
    skuProductId: text,
    spuProductId: text,
    skuId: text,
    spuId: text,
    title: text,
    brandName: text,
    siteName: text,
    description: text,
    canonicalUrl: text,
    stdCateId: text,
    stdSubCateId: text,
    stdCateName: text,
    stdSubCateName: text,
    price: recordOf({ price: number, msrp: number, discount: number, symbol: priceSymbol, currency: text }),
    resource: recordOf({
      medias: listOf(
        recordOf({
          detail: picture,
          text,
          isDefault: flag,
          originalUrl: maybe(text),
          largeUrl: maybe(text),
          mediumUrl: maybe(text),
          smallUrl: maybe(text),
        }),
      ),
    }),
  }),
  commission,
  commissionV2: maybe(commission),
  from: word,
  shortUrl: text,
  isCollect: flag,
  existInPost: maybe(flag),
  sourceSku: maybe(recordOf({ skuProductId: text })),
})

export const brand = recordOf<Brand>({ id: text, brandName: text })

export const category: Reader<Category> = recordOf<Category>({
  id: text,
  name: text,
  children: value => listOf(category)(value),
})

const products: Reader<Product[]> = value => uniqueProducts(listOf(product)(value))

export const recommendations = recordOf<Page<Product>>({ data: products, pagination: maybe(pagination) })

export const productPage = recordOf<ProductPage>({
  data: products,
  pagination,
  allAddedToPost: flag,
  categories: listOf(category),
  brands: listOf(brand),
  retailers: listOf(retailer),
  price: recordOf({ min: number, max: number }),
  collectTotal: maybe(number),
})

/** What comes beside a converted link has its terms under another name. */
const recommended: Reader<Product> = value => {
  const read = product(value)
  return { ...read, commission: read.commissionV2 ?? read.commission }
}

export const convertAnswer = recordOf<ConvertAnswer>({
  data: product,
  recommends: listOf(recommended),
  existInPost: flag,
  allRecommendInPost: flag,
})
