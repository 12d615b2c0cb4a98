import { setStringAsync } from 'expo-clipboard'
import { type Ref, useImperativeHandle, useRef } from 'react'
import { showMention } from '@/actions/app/mention'
import { getShareCard } from '@/actions/app/share'
import { shareIG } from '@/actions/app/sharePicture'
import { KelpaCard } from '@/components/sharing/KelpaCard'
import { type ShareHandle, ShareSheet } from '@/components/sharing/ShareSheet'
import { productLink } from '@/core/productLink'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Product } from '@/types/product'

/** The ways to recommend a product. */
export function ShareProduct({ ref, product }: { ref: Ref<Pick<ShareHandle, 'show'>>; product: Product }) {
  const dispatch = useAppDispatch()
  const link = useAppSelector(state => productLink(product, state.userInfo.userInfoData.data?.id))
  const sheet = useRef<ShareHandle>(null)
  const card = useRef<ShareHandle>(null)
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.show() }), [])
  const id = product.sku.skuProductId

  const shareOnInstagram = async () => {
    sheet.current?.close()
    const wanted = { type: 'PRODUCT', id, fixed: true, productFrom: 'Product' } as const
    const { url = '' } = await dispatch(getShareCard(wanted)).unwrap()
    void shareIG(url, '')
  }

  const copyLink = () => {
    void setStringAsync(link)
    sheet.current?.close()
    void dispatch(showMention({ mentionText: 'Product link copied to clipboard' }))
  }

  const showCard = () => {
    sheet.current?.close()
    card.current?.show()
  }

  return (
    <>
      <ShareSheet
        ref={sheet}
        id="productDetailSheet"
        title="Share"
        from="product"
        reqId={id}
        menus={[
          { type: 'ig', title: 'Instagram', onPress: shareOnInstagram },
          { type: 'copy', title: 'Copy link', onPress: copyLink },
          { type: 'kelpa', title: 'KELPA card', onPress: showCard },
        ]}
      />
      <KelpaCard ref={card} title="Product card" type="PRODUCT" from="product" reqId={id} productFrom="Product" />
    </>
  )
}
