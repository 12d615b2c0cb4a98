import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** A screen that changes one thing of the account; its "Save" stands in the header. */
export function AccountEditPage({ children }: { children: ReactNode }) {
  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.accountBack },
  content: { alignItems: 'center', paddingTop: pt(40) },
})
