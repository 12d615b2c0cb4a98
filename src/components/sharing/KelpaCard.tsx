import { BlurView } from 'expo-blur'
import Download from 'lucide-react-native/icons/download'
import X from 'lucide-react-native/icons/x'
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Platform, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getShareCard, type SHARE_CARD_TYPE, trackShare } from '@/actions/app/share'
import { downloadLocalImage } from '@/actions/app/sharePicture'
import loading from '@/assets/animations/loading.json'
import { IconButton } from '@/components/buttons/IconButton'
import { ImageTextButton } from '@/components/buttons/ImageTextButton'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { Overlay } from '@/components/overlays/Overlay'
import { Icon } from '@/components/pictures/Icon'
import { Image } from '@/components/pictures/Image'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { LayerName, layerRole } from '@/platform/screenReader/LayerName'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { setShareCard } from '@/store/share'
import type { ShareFrom } from '@/utils/shareEvents'
import type { ShareHandle } from './ShareSheet'

interface KelpaCardProps {
  ref?: Ref<ShareHandle>
  title: string
  from: ShareFrom
  type: keyof typeof SHARE_CARD_TYPE
  /** Of the post or collection; a product's `skuProductId`. */
  reqId?: string
  productFrom?: string
  /** After a save. */
  onSave?: () => void
}

/** At least: a phone's status bar may reach further down. */
const TOP = Platform.OS === 'ios' ? pt(103) : pt(55)

/** Shows the picture that the server draws for a page, a post, a product or a collection, and saves it. */
export function KelpaCard({ ref, title, from, type, reqId, productFrom, onSave }: KelpaCardProps) {
  const dispatch = useAppDispatch()
  const { top } = useSafeAreaInsets()
  const { shareCard, fetchingShareImg } = useAppSelector(state => state.share)
  const [visible, setVisible] = useState(false)
  const [saving, setSaving] = useState(false)
  const openings = useRef(0)
  const drawn = !!shareCard.width && !!shareCard.height

  function show() {
    openings.current++
    setSaving(false)
    dispatch(setShareCard({}))
    void dispatch(getShareCard({ type, id: reqId, productFrom }))
    setVisible(true)
  }

  function close() {
    dispatch(setShareCard({}))
    setVisible(false)
  }
  useImperativeHandle(ref, () => ({ show, close }))

  // A card that did not come leaves nothing that a later one could open.
  useEffect(() => {
    if (visible && !fetchingShareImg && !drawn) setVisible(false)
  }, [visible, fetchingShareImg, drawn])

  async function save() {
    const opening = openings.current
    setSaving(true)
    const { url = '' } = await dispatch(getShareCard({ type, id: reqId, productFrom, fixed: true })).unwrap()
    void downloadLocalImage(url)
    trackShare('save', from, reqId)
    onSave?.()
    // the creator may have closed it meanwhile, and opened it again
    if (openings.current === opening) close()
  }

  if (!visible) return null

  const size = { width: pt(shareCard.width ?? 0), height: pt(shareCard.height ?? 0) }
  return (
    <Overlay modal onBack={close}>
      <View {...layerRole(title)} style={StyleSheet.absoluteFill}>
        <LayerName name={title}>
          <BlurView intensity={20} tint="dark" style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, styles.shade]} />
          <View style={[styles.header, { marginTop: Math.max(top, TOP) }]}>
            <View style={styles.close}>
              <IconButton
                accessibilityLabel="Close"
                type="image"
                source={X}
                color={COLORS.white}
                style={styles.closeIcon}
                onPress={close}
              />
            </View>
            <LayerTitle text={title} style={styles.title} />
          </View>
          {drawn ? (
            <ScrollView contentContainerStyle={styles.body}>
              <View style={[styles.card, size]}>
                <Icon type="lottie" lottieSource={loading} style={styles.loading} />
                <Image
                  source={{ uri: shareCard.url }}
                  resizeMode="cover"
                  accessibilityLabel={title}
                  style={StyleSheet.absoluteFill}
                />
              </View>
              {saving ? (
                <View style={[styles.save, styles.saving, { width: size.width }]}>
                  <LoadingDots />
                </View>
              ) : (
                <ImageTextButton
                  title="Save"
                  source={Download}
                  color="light"
                  style={[styles.save, { width: size.width }]}
                  textStyle={styles.saveText}
                  onPress={save}
                />
              )}
            </ScrollView>
          ) : (
            <LoadingPage style={styles.waiting} iconStyle={styles.waitingIcon} />
          )}
        </LayerName>
      </View>
    </Overlay>
  )
}

const styles = StyleSheet.create({
  // makes the white title stand out, also where Android doesn't blur
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.55)' },
  header: {
    height: pt(56),
    alignItems: 'center',
    justifyContent: 'center',
  },
  close: { position: 'absolute', left: pt(48) },
  closeIcon: { width: pt(56), height: pt(56), backgroundColor: 'transparent' },
  title: { ...FONTS.SFProText500, fontSize: pt(32), lineHeight: pt(40), color: COLORS.white },
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: pt(56) },
  card: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white, marginBottom: pt(40) },
  loading: { width: pt(140), height: pt(140) },
  save: { height: pt(80), borderWidth: 0, borderRadius: 0 },
  saving: { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
  saveText: { fontSize: pt(28), color: COLORS.weightBlack },
  waiting: { backgroundColor: 'transparent' },
  waitingIcon: { backgroundColor: COLORS.white, borderRadius: pt(16) },
})
