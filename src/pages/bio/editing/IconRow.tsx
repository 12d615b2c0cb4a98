import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, type IconProps } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'

/** A control behind the icon that tells what it is for. */
export function IconRow({ source, children }: { source: IconProps['source']; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Icon type="image" source={source} style={styles.icon} />
      <View style={styles.control}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: pt(12) },
  icon: { width: pt(42), height: pt(74) },
  control: { flex: 1 },
})
