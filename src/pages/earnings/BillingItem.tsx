import ChevronDown from 'lucide-react-native/icons/chevron-down'
import ChevronUp from 'lucide-react-native/icons/chevron-up'
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Flex } from '@/components/Flex'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { Transaction } from '@/types/money'
import { dayText } from '@/utils/dateText'
import { formatAmount } from '@/utils/money'
import { SourceLink } from './SourceLink'

const KINDS = {
  SourceTypeOrder: 'Order earnings',
  SourceTypeActivity: 'Event rewards',
  SourceTypeWithdrawal: 'Redeemed',
}

interface BillingItemProps {
  item: Transaction
  isOpen: boolean
  onPress: () => void
}

export function BillingItem({ item, isOpen, onPress }: BillingItemProps) {
  const isIncome = item.action === 'TransactionActionIn'
  return (
    <View style={styles.row}>
      <Flex accessible style={styles.line}>
        <Text style={styles.kind}>{KINDS[item.sourceType]}</Text>
        <Text style={[styles.amount, !isIncome && styles.outgoing]}>
          {isIncome ? '+' : '-'}${formatAmount(item.amount)}
        </Text>
      </Flex>
      <DefaultButton aria-expanded={isOpen} hitSlop={{ top: 4, bottom: 8 }} onPress={onPress}>
        <Flex style={styles.line}>
          <Text style={styles.date}>{dayText(item.updatedUtc)}</Text>
          <Vector icon={isOpen ? ChevronUp : ChevronDown} size={pt(36)} color={COLORS.gray14} />
        </Flex>
      </DefaultButton>
      {isOpen && (
        <View style={styles.panel}>
          {detailsOf(item).map(([label, value]) => (
            <Flex key={label} accessible={typeof value !== 'object'} style={styles.detail}>
              <Text style={styles.label}>{label}</Text>
              {typeof value === 'object' ? value : <Text style={styles.value}>{value}</Text>}
            </Flex>
          ))}
        </View>
      )}
    </View>
  )
}

function detailsOf({ sourceType, eventStartUtc, extra = {} }: Transaction): [label: string, value: ReactNode][] {
  if (sourceType === 'SourceTypeOrder')
    return [
      ['Transaction date:', dayText(eventStartUtc)],
      ['Order id:', extra.orderId || '--'],
      ['Order source:', extra.shortUrl && <SourceLink address={extra.shortUrl} style={styles.value} />],
      ['Retailer:', extra.retailer || '--'],
    ]
  if (sourceType === 'SourceTypeWithdrawal')
    return [
      ['Payment account:', extra.payAccount],
      ['Payment method:', extra.payPlatform],
      ['Transcation fee:', `$${formatAmount(extra.payFee ?? 0)}`],
      ['Application date:', dayText(eventStartUtc)],
    ]
  return [
    ['User name:', extra.activityUser],
    ['Event name:', extra.activityName],
    ['Event date:', extra.activityDates],
  ]
}

const text = { fontSize: pt(28), lineHeight: pt(40), color: COLORS.weightBlack }
const between = { justifyContent: 'space-between', backgroundColor: 'transparent' } as const

const styles = StyleSheet.create({
  row: {
    width: pt(700),
    alignSelf: 'center',
    paddingVertical: pt(24),
    gap: pt(8),
    borderBottomWidth: 1,
    borderColor: '#EEEEEE',
  },
  line: between,
  kind: { ...FONTS.SFProText500, ...text },
  amount: { ...FONTS.SFProText600, ...text },
  outgoing: { color: '#D81B1B' },
  date: { ...FONTS.SFProText400, ...text, fontSize: pt(26), color: COLORS.gray14 },
  panel: { gap: pt(16), marginTop: pt(12), padding: pt(24), borderRadius: pt(12), backgroundColor: COLORS.gary2 },
  detail: { ...between, alignItems: 'flex-start' },
  label: { ...FONTS.SFProText400, ...text, fontSize: pt(26), color: COLORS.gray14 },
  value: { ...FONTS.SFProText400, ...text, fontSize: pt(26), maxWidth: pt(420), textAlign: 'right' },
})
