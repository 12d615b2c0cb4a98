import type { MetricsSort } from '@/types/metrics'

export const SORTS: { value: MetricsSort; label: string }[] = [
  { value: 'SortTypeImpression', label: 'Impression: high to low' },
  { value: 'SortTypeImpressionAsc', label: 'Impression: low to high' },
  { value: 'SortTypeClick', label: 'Clicks: high to low' },
  { value: 'SortTypeClickAsc', label: 'Clicks: low to high' },
  { value: 'SortTypeOrder', label: 'Orders: high to low' },
  { value: 'SortTypeOrderAsc', label: 'Orders: low to high' },
  { value: 'SortTypeCommission', label: 'Commission: high to low' },
  { value: 'SortTypeCommissionAsc', label: 'Commission: low to high' },
]
