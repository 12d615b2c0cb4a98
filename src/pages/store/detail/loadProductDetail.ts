/** Lists of products have it fetched beforehand: a product then opens with its picture in the first frame. */
export const loadProductDetail = () => import('./ProductDetail').then(m => m.ProductDetail)
