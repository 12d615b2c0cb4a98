import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useEditorPreview } from '@/components/screens/useEditorPreview'
import { pt } from '@/core/look/pt'
import { usePageClick } from '@/core/tracking/usePageClick'
import { getInfoData, getShopBannerData } from '@/utils/template/blockAccessors'
import type { BlockProps } from './blockProps'
import { PageText } from './PageText'
import { hintInk } from './pageInk'
import { ShopNameSheet } from './ShopNameSheet'
import { stickyColor } from './stickyColor'

interface ShopBannerProps extends BlockProps {
  /** The copy that stays at the top of the scrolling shop. */
  fromScroll?: boolean
}

/** The shop's name over its line. */
export function ShopBanner({ moduleName, element, fromScroll }: ShopBannerProps) {
  const inPreview = useEditorPreview()
  const [isNaming, setIsNaming] = useState(false)
  const click = usePageClick()
  const { shopBannerData } = getShopBannerData(moduleName, element)
  const lineColor = getShopLineColor(getInfoData(moduleName, element).title?.props?.shopLine)
  const isEmpty = !shopBannerData?.props?.title

  return (
    <View style={[styles.banner, fromScroll && [styles.sticky, { backgroundColor: stickyColor(moduleName, element) }]]}>
      <PageText
        node={shopBannerData}
        placeholder={shopBannerData?.props?.placeholder || 'My Shop'}
        placeholderColor={hintInk(moduleName, element, 'shop')}
        onPress={() => {
          click('edit_shop_name_area', 'shop_name_area')
          setIsNaming(true)
        }}
        textStyle={[styles.name, moduleName === 'module3' && styles.italic]}
        style={[
          styles.line,
          { borderBottomColor: lineColor ?? shopBannerData?.style?.color },
          inPreview && isEmpty && styles.noLine,
        ]}
      />
      <ShopNameSheet
        id={`shopBanner${moduleName?.slice(-1)}`}
        name={shopBannerData?.props?.title ?? ''}
        open={isNaming}
        onClose={() => setIsNaming(false)}
      />
    </View>
  )
}

/** The colour in a border text such as "0.5px solid #222222". */
export const getShopLineColor = (shopLine: string | undefined) => shopLine?.split(' ')[2]

const styles = StyleSheet.create({
  banner: { width: '100%', marginTop: pt(16), paddingHorizontal: pt(24) },
  sticky: { marginTop: 0, paddingTop: pt(16) },
  line: { width: '100%', paddingBottom: pt(10), borderBottomWidth: pt(2) },
  noLine: { borderBottomWidth: 0 },
  name: { fontSize: pt(40), lineHeight: pt(50) },
  italic: { fontStyle: 'italic' },
})
