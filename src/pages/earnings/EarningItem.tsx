import { memo, type ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'
import { Flex } from '@/components/Flex'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { Transaction } from '@/types/money'
import { dayText } from '@/utils/dateText'
import { formatAmount } from '@/utils/money'
import { SourceLink } from './SourceLink'

/** An order that a creator's link brought, and what she earns with it. */
export const EarningItem = memo(function EarningItem({ item }: { item: Transaction }) {
  const { orderId, retailer, brand, shortUrl } = item.extra ?? {}
  return (
    <Flex style={styles.row}>
      <Line title="Order id:" value={orderId?.replace('fake_', '')}>
        <Text style={styles.amount}>${formatAmount(item.amount)}</Text>
      </Line>
      <Line title="Retailer:" value={retailer} />
      <Line title="Brand:" value={brand} />
      <Line title="Order Source:" value={shortUrl && <SourceLink address={shortUrl} style={styles.value} />}>
        <Text style={styles.date}>{dayText(item.eventStartUtc)}</Text>
      </Line>
    </Flex>
  )
})

function Line({ title, value, children }: { title: string; value: ReactNode; children?: ReactNode }) {
  const isLink = Boolean(value) && typeof value !== 'string'
  return (
    <Flex accessible={!isLink} style={styles.line}>
      <Text style={styles.title}>{title} </Text>
      {isLink ? (
        value
      ) : (
        <Text numberOfLines={1} style={[styles.value, !value && styles.missing]}>
          {value || '--'}
        </Text>
      )}
      <Flex style={styles.end}>{children}</Flex>
    </Flex>
  )
}

const text = { fontSize: pt(28), lineHeight: pt(36), color: COLORS.black2 }

const styles = StyleSheet.create({
  row: {
    width: pt(700),
    height: pt(240),
    alignSelf: 'center',
    flexDirection: 'column',
    justifyContent: 'space-evenly',
    borderBottomWidth: 1,
    borderColor: COLORS.gray5,
  },
  line: { width: '100%', justifyContent: 'flex-start' },
  end: { flexGrow: 1, justifyContent: 'flex-end', paddingLeft: pt(16) },
  title: { ...FONTS.SFProText500, ...text, flexShrink: 0 },
  value: { ...FONTS.SFProText300, ...text, flexShrink: 1, maxWidth: pt(330) },
  missing: { color: COLORS.gray14 },
  amount: { ...FONTS.SFProText600, ...text },
  date: { ...FONTS.SFProText400, ...text, fontSize: pt(26), color: COLORS.gray14 },
})
