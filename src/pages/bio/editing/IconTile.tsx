import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { DefaultButton, type PressProps } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** Six tiles in a row. */
export const IconTiles = ({ role, children }: { role: 'group' | 'radiogroup'; children: ReactNode }) => (
  <View role={role} style={styles.tiles}>
    {children}
  </View>
)

export const IconTile = ({ children, ...press }: PressProps & { accessibilityLabel: string; children: ReactNode }) => (
  <DefaultButton {...press} style={[styles.tile, press['aria-checked'] && styles.chosen]}>
    {children}
  </DefaultButton>
)

const styles = StyleSheet.create({
  // Six to a line, whatever the device rounds.
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: pt(24), marginRight: pt(-12) },
  tile: {
    width: pt(94),
    height: pt(94),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pt(12),
    backgroundColor: COLORS.gary2,
  },
  chosen: { borderWidth: 1, borderColor: COLORS.weightBlack },
})
