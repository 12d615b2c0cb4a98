import Plus from 'lucide-react-native/icons/plus'
import { useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { whileLoading } from '@/actions/whileLoading'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { Vector } from '@/components/pictures/Vector'
import { requestAndroidImagePermissions } from '@/core/androidPermissions'
import { requestFailure } from '@/core/client/requestFailure'
import { copyPicture, fitsMediaStore, pickPicture } from '@/core/gallery'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { tellFailure } from '@/core/messages/tellFailure'
import { trackClick } from '@/core/tracking/track'
import { useUploads } from '@/pages/bio/posts/upload/useUploads'
import { setCurrentEditProductNext } from '@/store/product'
import { useAppDispatch } from '@/store/rootStore'
import type { Product, ProductMedia } from '@/types/product'
import { resizeImageUrl } from '@/utils/resizeImageUrl'
import { SwapGrid } from './SwapGrid'
import { uploadedMedia } from './uploadedMedia'

const MOST = 6
const SIDE = 216

/** The first picture is the product's cover. They change places, go and come here; the header saves them. */
export function ProductPictures({ product, isEditable }: { product: Product; isEditable: boolean }) {
  const dispatch = useAppDispatch()
  const upload = useUploads()
  const { medias } = product.sku.resource
  const [pictures, setPictures] = useState(() => medias.slice(0, MOST))
  /** A picture may take long to come. */
  const latest = useRef(pictures)
  latest.current = pictures

  function change(next: ProductMedia[]) {
    setPictures(next)
    const shown = next.map((media, index) => ({ ...media, isDefault: index === 0 }))
    const resource = { medias: [...shown, ...medias.slice(MOST)] }
    dispatch(setCurrentEditProductNext({ data: { ...product, sku: { ...product.sku, resource } } }))
  }

  async function add() {
    const file = await pickPicture()
    if (!file || !fitsMediaStore(file)) return
    const sent = await whileLoading(async () => {
      const path = await copyPicture(file.uri)
      return path && upload({ path, type: 'image/png' })
    }).catch(error => void dispatch(tellFailure(requestFailure(error))))
    if (sent) change([...latest.current, uploadedMedia(sent)])
  }
  const pressAdd = () => {
    const eventData = { post_id: product.sku.skuProductId }
    trackClick(dispatch, { eventName: 'pd_up_img', spmCurr: 'vavorudi.edp.up_img', eventData })
    requestAndroidImagePermissions(() => void add())
  }

  return (
    <View>
      <Text accessibilityRole="header" style={styles.heading}>
        Product images
      </Text>
      <SwapGrid
        items={pictures}
        side={pt(SIDE)}
        gap={pt(18)}
        // the last picture stays
        isLocked={!isEditable || pictures.length < 2}
        labelOf={index => (index ? `Picture ${index + 1}` : 'Cover')}
        renderItem={media => (
          <Image
            source={{ uri: resizeImageUrl(media.detail.originalUrl, SIDE) }}
            resizeProductImage
            style={styles.picture}
          />
        )}
        onChange={change}
      >
        {isEditable && pictures.length < MOST && (
          <DefaultButton accessibilityLabel="Add a picture" style={styles.add} onPress={pressAdd}>
            <Vector icon={Plus} size={pt(56)} color={COLORS.gray14} />
          </DefaultButton>
        )}
      </SwapGrid>
      {pictures.length > 0 && (
        <View style={styles.cover}>
          <Text style={styles.coverText}>Cover</Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  heading: { ...FONTS.SFProText600, height: pt(84), lineHeight: pt(84), fontSize: pt(28), color: COLORS.weightBlack },
  picture: { width: '100%', height: '100%' },
  add: {
    width: pt(SIDE),
    height: pt(SIDE),
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: pt(2),
    borderStyle: 'dashed',
    borderColor: COLORS.gray11,
  },
  cover: {
    position: 'absolute',
    top: pt(84),
    left: 0,
    paddingHorizontal: pt(12),
    paddingVertical: pt(4),
    backgroundColor: COLORS.weightBlack,
    pointerEvents: 'none',
  },
  coverText: { ...FONTS.SFProText600, fontSize: pt(22), fontStyle: 'italic', color: COLORS.white },
})
