import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Flex } from '@/components/Flex'
import { ChoiceSheet } from '@/components/overlays/ChoiceSheet'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { MetricsSort } from '@/types/metrics'
import { SORTS } from './sorts'

interface SortButtonProps {
  /** Of its sheet. */
  id: string
  sort: MetricsSort
  onChange: (sort: MetricsSort) => void
}

export function SortButton({ id, sort, onChange }: SortButtonProps) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <DefaultButton hitSlop={{ top: 12, bottom: 12, left: 12 }} onPress={() => setOpen(true)}>
        <Flex style={styles.button}>
          <Vector icon={ArrowDownUp} size={pt(32)} color={COLORS.black2} />
          <Text style={styles.text}>SORT BY</Text>
        </Flex>
      </DefaultButton>
      <ChoiceSheet
        id={id}
        isOpen={isOpen}
        title="SORT BY"
        choices={SORTS}
        chosen={sort}
        onChoose={({ value }) => onChange(value)}
        onClose={() => setOpen(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  button: { gap: pt(8) },
  text: { ...FONTS.SFProText500, fontSize: pt(26), lineHeight: pt(36), color: COLORS.black2 },
})
