import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CInput } from '@/components/fields/CInput'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { showErrorNotificationFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { getShopBannerData } from '@/utils/template/blockAccessors'

const MOST_CHARACTERS = 50

interface ShopNameSheetProps {
  id: string
  name: string
  open: boolean
  onClose: () => void
}

/** Where the creator names the shop. */
export function ShopNameSheet({ id, name, open, onClose }: ShopNameSheetProps) {
  const { editPage } = usePageEdits()
  const [isTooLong, setIsTooLong] = useState(false)
  const [openings, setOpenings] = useState(0)

  const check = (text: string) => {
    const exceeds = text.length > MOST_CHARACTERS
    if (exceeds) showErrorNotificationFeedback()
    setIsTooLong(exceeds)
    return !exceeds
  }
  const submit = (text: string) => {
    if (!check(text)) return
    editPage((tree, style) => {
      const { shopBannerData } = getShopBannerData(style, tree)
      if (shopBannerData) shopBannerData.props.title = text
    })
    onClose()
  }

  return (
    <CActionSheet
      id={id}
      showSheet={open}
      accessibilityLabel="Shop name"
      closeOnTouchBackdrop={false}
      onBeforeShow={() => {
        setOpenings(openings + 1)
        setIsTooLong(false)
      }}
      onClose={onClose}
      showModeRender={
        <View style={styles.form}>
          <CInput
            // A new field takes the focus and starts with the name as it is.
            key={openings}
            title="SHOP NAME"
            placeholder="Enter your shop name"
            value={name}
            autoFocus
            errTips={isTooLong ? `You can enter up to ${MOST_CHARACTERS} characters.` : ''}
            onChangeText={check}
            onSubmit={submit}
            style={styles.field}
          />
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: pt(32) },
  field: { borderWidth: 0, paddingRight: pt(28), backgroundColor: COLORS.gary2 },
})
