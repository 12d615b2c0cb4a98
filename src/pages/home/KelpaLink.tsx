import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { setStringAsync } from 'expo-clipboard'
import CircleX from 'lucide-react-native/icons/circle-x'
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, Text, TextInput, View } from 'react-native'
import { clearLinkCard, getConvertResult } from '@/actions/retailers/linkCovert'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { TextButton } from '@/components/buttons/TextButton'
import { showDragFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { fieldFrame } from '@/platform/input/fieldFocus'
import { clipped } from '@/platform/views/clipped'
import { setCovertFailed, setCovertSuccess } from '@/store/linkCovert'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { CardTitle, cardBox } from './HomeCard'
import { LinkAnswer, LinkTip } from './LinkAnswer'

const isAddress = (text: string) => /https?:\/\/[\w.]+\/?\S*/.test(text)

/** Turns the address of any product page into a link that earns. */
export function KelpaLink({ onHiddenAnswer }: { onHiddenAnswer: () => void }) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const { fetchingConvert, covertSuccess, covertProductInfo } = useAppSelector(state => state.linkCovert)

  const field = useRef<TextInput>(null)
  const submitted = useRef('')
  const [text, setText] = useState('')
  const [isAsked, setIsAsked] = useState(false)
  const [isCopied, setIsCopied] = useState(false)

  const clear = () => {
    setText('')
    setIsAsked(false)
    setIsCopied(false)
    dispatch(clearLinkCard())
  }

  useEffect(() => {
    if (covertProductInfo.shortUrl) setText(covertProductInfo.shortUrl)
  }, [covertProductInfo])

  /** The screen that covers Home was opened by the card itself. */
  const isReading = useRef(false)
  const comeBack = useEffectEvent(() => {
    if (!isReading.current) clear()
    isReading.current = false
  })
  useFocusEffect(useCallback(() => comeBack(), []))

  const edit = (edited: string) => {
    setText(edited)
    setIsAsked(true)
    setIsCopied(false)
    dispatch(setCovertSuccess(false))
    dispatch(setCovertFailed(false))
  }

  const create = () => {
    submitted.current = text
    field.current?.blur() // the keyboard would cover the answer
    void dispatch(getConvertResult({ url: text }))
  }

  const copy = () => {
    void setStringAsync(text)
    showDragFeedback()
    setIsCopied(true)
    trackClick(dispatch, {
      eventName: 'homepage_kelpalink_cplink_click',
      spmCurr: 'vavorudi.homepage.kelpalink_cplink_click',
      eventData: { chain_url: text, originalchain_url: submitted.current },
    })
  }

  const isReady = isAddress(text)
  return (
    <>
      <CardTitle text="Create Link" />
      <View style={styles.card}>
        <Text style={styles.heading}>Monetize with a few clicks.</Text>
        <Text style={styles.description}>
          With a click of the button "CREATE LINK", you'll receive a PERSONAL LINK GENERATING REVENUE!
        </Text>
        <View {...fieldFrame} style={[styles.row, clipped]}>
          <TextInput
            ref={field}
            value={text}
            onChangeText={edit}
            onFocus={() => setIsAsked(true)}
            onBlur={() => text || setIsAsked(false)}
            onSubmitEditing={() => isReady && !covertSuccess && create()}
            editable={!fetchingConvert}
            placeholder="Paste in a product URL"
            placeholderTextColor={COLORS.gray14}
            accessibilityLabel="Product URL"
            autoCapitalize="none"
            autoCorrect={false}
            inputMode="url"
            style={styles.field}
          />
          {isAsked && text !== '' && (
            <IconButton
              type="image"
              source={CircleX}
              onPress={clear}
              disabled={fetchingConvert}
              accessibilityLabel="Clear"
              color={COLORS.gray14}
              style={styles.clear}
              iconStyle={styles.clearIcon}
            />
          )}
          <TextButton
            title={covertSuccess ? (isCopied ? 'COPIED' : 'COPY LINK') : 'CREATE LINK'}
            busyWith={fetchingConvert && 'Creating the link'}
            color="black"
            onPress={isReady ? (covertSuccess ? copy : create) : () => setIsAsked(true)}
            disabled={isCopied}
            style={[styles.button, (!isReady || isCopied) && styles.off]}
            textStyle={styles.buttonText}
          />
          {!hasAccount && (
            <DefaultButton
              onPress={() => navigation.navigate('SignIn')}
              accessibilityLabel="Log in to create links"
              style={StyleSheet.absoluteFill}
            />
          )}
        </View>
        {isAsked && !isReady ? (
          <LinkTip isEmpty={text === ''} />
        ) : (
          <LinkAnswer
            onHidden={onHiddenAnswer}
            onOpenTerms={() => {
              isReading.current = true
            }}
          />
        )}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  card: { ...cardBox, paddingHorizontal: pt(24), paddingBottom: pt(28) },
  heading: { ...FONTS.SFProText600, marginTop: pt(28), fontSize: pt(28), lineHeight: pt(38), color: COLORS.black2 },
  description: {
    ...FONTS.SFProText400,
    marginTop: pt(8),
    marginBottom: pt(24),
    fontSize: pt(24),
    lineHeight: pt(34),
    color: COLORS.gray14,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: pt(638),
    height: pt(80),
    borderWidth: 1,
    borderColor: COLORS.gray11,
    borderRadius: pt(8),
  },
  field: {
    ...FONTS.SFProText400,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: pt(20),
    fontSize: pt(26),
    color: COLORS.black2,
  },
  clear: { width: pt(48), height: pt(48), marginRight: pt(12) },
  clearIcon: { width: pt(36), height: pt(36) },
  button: { width: pt(180), height: pt(80), borderRadius: 0 },
  off: { backgroundColor: COLORS.gray14 },
  buttonText: { ...FONTS.SFProText600, fontSize: pt(24), color: COLORS.white },
})
