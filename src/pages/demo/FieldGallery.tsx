import { NavigationRouteContext } from '@react-navigation/native'
import Link from 'lucide-react-native/icons/link'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { CheckBox } from '@/components/fields/CheckBox'
import { CInput } from '@/components/fields/CInput'
import { DatePickerModal } from '@/components/fields/DatePickerModal'
import { RadioBox } from '@/components/fields/RadioBox'
import { SearchBar } from '@/components/fields/SearchBar'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { GallerySection } from './GallerySection'

const ORDERS = ['Default', 'Price: low to high']

export function FieldGallery() {
  const [agrees, setAgrees] = useState(false)
  const [order, setOrder] = useState(ORDERS[0])
  const [name, setName] = useState("Anna's shop")
  const [submitted, setSubmitted] = useState('')
  const [sheet, setSheet] = useState(false)
  const [asked, setAsked] = useState<'date' | 'datetime'>()
  const [date, setDate] = useState(new Date(2026, 0, 15, 12))

  return (
    <GallerySection title="Text fields">
      <CInput
        title="SHOP NAME"
        placeholder="Enter your shop name"
        value={name}
        maxLength={20}
        showCharCounter
        onChangeText={setName}
        onSubmit={setSubmitted}
        errTips={submitted && `Submitted: ${submitted}`}
      />
      <CInput placeholder="Enter your link" hasImgLeft leftImgIcon={{ type: 'image', source: Link }} />
      <CInput
        title="BIO"
        isExpandable
        editable
        value={name}
        placeholder="Tell who you are"
        onChangeText={setName}
        style={styles.grey}
      />
      <CInput title="USER NAME" placeholder="Without capitals" autoCapitalize="none" autoCorrect={false} />
      <CInput title="MESSAGE" multiline numberOfLines={3} placeholder="Several lines" />
      <CheckBox accessibilityLabel="Agree" checked={agrees} onPress={setAgrees} />
      <CheckBox accessibilityLabel="Locked" checked disabled />
      <View accessibilityRole="radiogroup" accessibilityLabel="Sort by" style={styles.choice}>
        {ORDERS.map(name => (
          <RadioBox key={name} accessibilityLabel={name} checked={name === order} onPress={() => setOrder(name)} />
        ))}
      </View>
      {['BioSearch', 'Retailers', 'KelpaStoreSearchHistory'].map(name => (
        <NavigationRouteContext.Provider key={name} value={{ key: name, name }}>
          <SearchBar style={styles.search} />
        </NavigationRouteContext.Provider>
      ))}
      <TextButton title={date.toLocaleDateString()} size="small" color="light" onPress={() => setAsked('date')} />
      <TextButton title={date.toLocaleTimeString()} size="small" color="light" onPress={() => setAsked('datetime')} />
      <DatePickerModal
        isVisible={!!asked}
        mode={asked ?? 'date'}
        date={date}
        maximumDate={new Date()}
        onConfirm={chosen => {
          setDate(chosen)
          setAsked(undefined)
        }}
        onCancel={() => setAsked(undefined)}
      />
      <TextButton title="In a sheet" size="small" color="black" onPress={() => setSheet(true)} />
      <CActionSheet
        id="galleryField"
        accessibilityLabel="A field in a sheet"
        showSheet={sheet}
        onClose={() => setSheet(false)}
        sheetStyle={styles.sheet}
        showModeRender={<CInput title="NAME" value={name} autoFocus onChangeText={setName} />}
      />
    </GallerySection>
  )
}

const styles = StyleSheet.create({
  grey: { backgroundColor: COLORS.gary2, borderWidth: 0 },
  choice: { flexDirection: 'row', gap: pt(24) },
  search: { marginLeft: 0 },
  sheet: { paddingHorizontal: pt(32) },
})
