import { useState } from 'react'
import { LayoutAnimation, StyleSheet, Text, TextInput, View } from 'react-native'
import { AlertText } from '@/components/fields/AlertText'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { fieldFrame } from '@/platform/input/fieldFocus'
import { setCreateIsAccordWithLimit, setEditCollectionsParams } from '@/store/collections'
import { useAppDispatch } from '@/store/rootStore'
import { useCollections } from './useCollections'

const LONGEST = 20

interface NameFieldProps {
  /** As it is called until now. */
  ownName: string
  name: string
  onChange: (name: string) => void
}

/** Names the collection being edited. Only a good name can be saved. */
export function NameField({ ownName, name, onChange }: NameFieldProps) {
  const dispatch = useAppDispatch()
  const collections = useCollections()
  // The name that a collection has had so far is nothing to warn of.
  const [isFull, setIsFull] = useState(false)
  const [isTaken, setIsTaken] = useState(false)

  function change(text: string) {
    onChange(text)
    const isOthers = text !== ownName && collections.some(other => other.name === text)
    // one that was given elsewhere may be longer
    const isGood = text !== '' && text.length <= LONGEST && !isOthers
    const fills = text.length >= LONGEST
    if (fills !== isFull || isOthers !== isTaken) {
      // not at every key: iPhones would draw the field anew for as long as that takes
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
      setIsFull(fills)
      setIsTaken(isOthers)
    }
    dispatch(setCreateIsAccordWithLimit(isGood))
    if (isGood) dispatch(setEditCollectionsParams({ name: text }))
  }

  return (
    <View>
      <Text style={styles.label}>NAME</Text>
      <View {...fieldFrame} style={styles.box}>
        <TextInput
          accessibilityLabel="Name"
          placeholder="Collection name"
          placeholderTextColor={COLORS.gray14}
          maxLength={LONGEST}
          value={name}
          onChangeText={change}
          underlineColorAndroid="transparent"
          style={styles.input}
        />
        <Text accessibilityLabel={`${name.length} of ${LONGEST} characters`} style={styles.count}>
          {name.length}/{LONGEST}
        </Text>
      </View>
      {isFull && <AlertText style={styles.tip} text="Please enter no more than 20 characters." />}
      {isTaken && <AlertText style={styles.tip} text="Please enter a different name." />}
    </View>
  )
}

const styles = StyleSheet.create({
  label: { ...FONTS.SFProText500, fontSize: pt(24), lineHeight: pt(32), color: COLORS.weightBlack },
  box: {
    height: pt(88),
    marginTop: pt(12),
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: COLORS.weightBlack,
    borderRadius: pt(8),
  },
  input: {
    ...FONTS.SFProText400,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingHorizontal: pt(24),
    paddingVertical: 0,
    fontSize: pt(28),
    color: COLORS.weightBlack,
  },
  count: { ...FONTS.SFProText400, paddingRight: pt(24), fontSize: pt(24), color: COLORS.gray14 },
  tip: { ...FONTS.SFProText400, marginTop: pt(12), fontSize: pt(24), lineHeight: pt(32), color: COLORS.red },
})
