import { StyleSheet, View } from 'react-native'
import type { TransactionList } from '@/actions/earnings/transactions'
import { SurprisedFace } from '@/components/pictures/SurprisedFace'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { QuotedText } from '@/components/waiting/QuotedText'
import { pt } from '@/core/look/pt'
import { useAppSelector } from '@/store/rootStore'

/** In place of rows: they are on their way, there are none, or nobody could be asked. */
export function EarningEmpty({ list, reload }: { list: TransactionList; reload: () => void }) {
  const { fetching, error } = useAppSelector(state => state[list])
  return (
    <View style={styles.frame}>
      {fetching ? (
        <LoadingPage />
      ) : error ? (
        <OfflinePage reload={reload} />
      ) : (
        <QuotedText lines={[['*NO DATA* FOUND', SurprisedFace]]} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { height: pt(600), justifyContent: 'center', alignItems: 'center' },
})
