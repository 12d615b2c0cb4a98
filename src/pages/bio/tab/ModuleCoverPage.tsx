import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { saveTemplate } from '@/actions/bio/pages'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { LoadingLayer } from '@/components/overlays/LoadingLayer'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { Pager, type PagerHandle } from '@/components/tabs/Pager'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import { trackClick, trackPageExposure, trackSlide } from '@/core/tracking/track'
import { setExpoSwiperIndex, setExpoSwiperName, setSkeletonModuleType } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { TemplateStyle } from '@/types/template'
import { templateDefaultCovers } from './templateDefaultCovers'

/** The covers of the styles, to swipe through, scroll down and choose from. */
export function ModuleCoverPage() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const moveOn = useMoveOn()
  const isGuest = useAppSelector(state => !isSignedIn(state.userInfo.loginStatus))
  const isCreating = useAppSelector(state => state.editor.fetchingCreateMyTemplateDetail)
  const shownIndex = useAppSelector(state => state.editor.expoSwiperIndex)
  const shownName = useAppSelector(state => state.editor.expoSwiperName)
  const [page, setPage] = useState(0)
  const pager = useRef<PagerHandle>(null)

  /** Guests and creators are counted apart. */
  const event = useCallback(
    (kind: 'expo' | 'swap' | 'click', name: string, position: number) => ({
      eventName: `${isGuest ? 'fir_sel_tpl' : 'all_tpl'}_${kind}`,
      spmCurr: `vavorudi.${isGuest ? 'st.sel_tpl' : 'bioi.all_tpl'}.${position}`,
      eventData: { template_id: name, pos: position },
    }),
    [isGuest],
  )

  useFocusEffect(
    useCallback(
      () => trackPageExposure(dispatch, event('expo', shownName, shownIndex)),
      [dispatch, event, shownName, shownIndex],
    ),
  )

  useEffect(
    () => () => {
      dispatch(setExpoSwiperIndex(1))
      dispatch(setExpoSwiperName('module7'))
    },
    [dispatch],
  )

  const indexChange = (index: number) => {
    const name = templateDefaultCovers[index]?.moduleName ?? ''
    setPage(index)
    trackSlide(dispatch, event('swap', name, index + 1))
    dispatch(setExpoSwiperIndex(index + 1))
    dispatch(setExpoSwiperName(name))
  }

  const createModule = (index: number) => {
    const { moduleName } = templateDefaultCovers[index] ?? {}
    if (!moduleName) return
    if (isGuest) {
      trackClick(dispatch, event('click', moduleName, index + 1))
      navigation.navigate('SignIn')
      return
    }
    void dispatch(saveTemplate({ moduleName, moveOn, index }))
    dispatch(setSkeletonModuleType(moduleName.toLowerCase() as TemplateStyle))
  }

  return (
    <>
      <Pager ref={pager} width={SIZES.width} onIndexChange={indexChange}>
        {templateDefaultCovers.map(({ moduleName, label, uri }, index) => (
          <ScrollView key={moduleName} style={styles.page} showsVerticalScrollIndicator={false}>
            <DefaultButton accessibilityLabel={label} activeOpacity={1} onPress={() => createModule(index)}>
              {/* by itself Android halves what is higher than 2048 pixels */}
              <Image
                accessibilityIgnoresInvertColors
                source={uri}
                resizeMode="contain"
                resizeMethod="none"
                style={styles.cover}
              />
            </DefaultButton>
          </ScrollView>
        ))}
      </Pager>
      <View accessibilityRole="tablist" style={styles.indicator}>
        {templateDefaultCovers.map(({ moduleName, label }, index) => (
          <DefaultButton
            key={moduleName}
            accessibilityLabel={`Show ${label}`}
            accessibilityRole="tab"
            aria-selected={index === page}
            onPress={() => pager.current?.goTo(index)}
            style={styles.segment}
          >
            <View style={[styles.line, index === page && styles.lineInView]} />
          </DefaultButton>
        ))}
      </View>
      {isCreating && <LoadingLayer />}
    </>
  )
}

const styles = StyleSheet.create({
  page: { width: SIZES.coverWidth, alignSelf: 'center' },
  cover: { width: SIZES.coverWidth, height: pt(2337) },
  indicator: { height: pt(90), flexDirection: 'row', alignSelf: 'center', width: SIZES.coverWidth },
  segment: { flex: 1, justifyContent: 'center' },
  line: { height: 2, backgroundColor: '#eee' },
  lineInView: { backgroundColor: COLORS.weightBlack },
})
