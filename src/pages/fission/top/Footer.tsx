import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { UnderlineButton } from '@/components/buttons/UnderlineButton'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { openLink } from '@/core/openLink'
import { setting } from '@/core/setting'

/** The rules in full, and somebody to ask. */
export function Footer() {
  const navigation = useNavigation()
  return (
    <View style={styles.row}>
      <UnderlineButton
        title="Terms"
        style={styles.link}
        textStyle={styles.text}
        onPress={() => navigation.navigate('Terms')}
      />
      <View style={styles.bar} />
      <UnderlineButton
        title="Contact Us"
        style={styles.link}
        textStyle={styles.text}
        onPress={() => openLink(`mailto:${setting('SUPPORT_EMAIL')}`)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(24),
    marginTop: pt(48),
    paddingTop: pt(28),
    borderTopWidth: 1,
    borderColor: COLORS.gray6,
  },
  link: { backgroundColor: 'transparent' },
  text: { fontSize: pt(26) },
  bar: { width: 1, height: pt(20), backgroundColor: COLORS.gray14 },
})
