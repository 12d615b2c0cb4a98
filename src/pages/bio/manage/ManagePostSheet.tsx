import type { ComponentProps } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { SheetTitle } from '@/components/overlays/SheetTitle'
import { Menu } from '@/components/sharing/Menu'
import { pt } from '@/core/look/pt'

interface ManagePostSheetProps {
  id: string
  active: boolean
  /** Whatever closes the sheet: its cross, a swipe, a tap beside it or one of its buttons. */
  onClose: () => void
  menus: Pick<ComponentProps<typeof Menu>, 'title' | 'source' | 'onPress'>[]
}

/** What can be done with one entry of the page's shop, in a row that scrolls where it doesn't fit. */
export function ManagePostSheet({ id, active, onClose, menus }: ManagePostSheetProps) {
  return (
    <CActionSheet
      id={id}
      accessibilityLabel="Manage post"
      showSheet={active}
      onClose={onClose}
      sheetStyle={styles.sheet}
      showModeRender={
        <>
          <SheetTitle title="Manage post" onClose={onClose} />
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.menus}>
            {menus.map(({ title, source, onPress }) => (
              // a closing sheet takes no second tap
              <Menu
                key={title}
                title={title}
                source={source}
                style={styles.menu}
                onPress={active ? onPress : undefined}
              />
            ))}
          </ScrollView>
        </>
      }
    />
  )
}

const styles = StyleSheet.create({
  sheet: { paddingBottom: pt(76) },
  // Five fit side by side, with the longest name in two lines.
  menu: { width: pt(148), height: pt(178) },
  menus: { flexGrow: 1, justifyContent: 'center', paddingTop: pt(48) },
})
