/*
 * Builds the HTML of a product grid, in which a card links to the shop's copy and shows picture,
 * title and price.
 */
import type { Product } from '@/types/product'
import { copyOfShop } from './catalogue'
import { escapeText } from './pictures/svg'
import { pictureOfProduct } from './shop'

// Products on web pages.

export const pictureOf = (product: Product) =>
  `<img alt="${escapeText(product.sku.title)}" src="${pictureOfProduct(product)}">`

/**
 * The amount is in the currency's hundredths: 1250 is shown as 12.50 behind the symbol.
 */
export const priceOf = ({ sku: { price } }: Product) =>
  `<p class="price">${price.symbol}${(price.price / 100).toFixed(2)}</p>`

export function productGrid(products: Product[]) {
  const cards = products.map(
    product =>
      `<a href="${copyOfShop(product.sku.canonicalUrl)}">${pictureOf(product)}${escapeText(product.sku.title)}${priceOf(product)}</a>`,
  )
  return `<div class="grid">${cards.join('')}</div>`
}
