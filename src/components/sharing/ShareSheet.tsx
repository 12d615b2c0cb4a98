import { faInstagram } from '@fortawesome/free-brands-svg-icons/faInstagram'
import IdCard from 'lucide-react-native/icons/id-card'
import Link from 'lucide-react-native/icons/link'
import Trash from 'lucide-react-native/icons/trash-2'
import { type Ref, useImperativeHandle, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { trackShare } from '@/actions/app/share'
import { CActionSheet, type CActionSheetHandle } from '@/components/overlays/CActionSheet'
import { SheetTitle } from '@/components/overlays/SheetTitle'
import { pt } from '@/core/look/pt'
import type { VectorIcon } from '@/types/vectorIcon'
import type { ShareFrom } from '@/utils/shareEvents'
import { Menu } from './Menu'

const ICONS: Record<string, VectorIcon | undefined> = { ig: faInstagram, copy: Link, kelpa: IdCard, remove: Trash }

interface ShareMenu {
  /** "ig", "copy", "kelpa" or "remove": picks the icon and the event. */
  type: string
  title: string
  onPress?: () => void
}

export interface ShareHandle {
  show: () => void
  close: () => void
}

interface ShareSheetProps {
  ref?: Ref<ShareHandle>
  /** Two sheets on one screen need two. */
  id?: string
  title: string
  menus: ShareMenu[]
  from: ShareFrom
  /** Id of the collection or product that is shared. */
  reqId?: string
}

export function ShareSheet({ ref, id = 'shareSheet', title, menus, from, reqId }: ShareSheetProps) {
  const sheet = useRef<CActionSheetHandle>(null)
  const close = () => sheet.current?.hideSheet()
  useImperativeHandle(ref, () => ({ show: () => sheet.current?.openSheet(), close }))

  return (
    <CActionSheet
      id={id}
      accessibilityLabel={title}
      cRef={sheet}
      sheetStyle={styles.sheet}
      showModeRender={
        <>
          <SheetTitle title={title} onClose={close} />
          <View style={styles.menus}>
            {menus.map(menu => (
              <Menu
                key={menu.title}
                source={ICONS[menu.type]}
                title={menu.title}
                onPress={() => {
                  trackShare(menu.type, from, reqId)
                  menu.onPress?.()
                }}
              />
            ))}
          </View>
        </>
      }
    />
  )
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: pt(108) },
  menus: { marginTop: pt(48), flexDirection: 'row', justifyContent: 'space-around' },
})
