import { useNavigation } from '@react-navigation/native'
import CircleDollarSign from 'lucide-react-native/icons/circle-dollar-sign'
import Eye from 'lucide-react-native/icons/eye'
import MousePointerClick from 'lucide-react-native/icons/mouse-pointer-click'
import PackageCheck from 'lucide-react-native/icons/package-check'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { compactCount, dollars } from '@/utils/money'
import { CardTitle, cardBox } from './HomeCard'
import { useStepUp } from './useStepUp'

/** What the creator's page brought in the last 30 days. */
export function Insights({ isStart }: { isStart: boolean }) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const total = useAppSelector(state => state.home.recent7DaysMetricsData.total)
  const newOrders = useAppSelector(state => state.home.recent7DaysMetricsData.newOrder ?? 0)
  const orders = useStepUp(total?.orders ?? 0, newOrders, isStart)

  const openData = () => {
    trackClick(dispatch, {
      eventName: 'homepage_insights_click',
      spmCurr: 'vavorudi.homepage.insights_click',
      eventData: {},
    })
    navigation.navigate('TabNavigation', { screen: 'Data', params: { paramsTab: 'BioSites' } })
  }

  const count = (figure = 0) => (hasAccount ? compactCount(figure) : '0')
  const tiles = [
    { title: 'IMPRESSIONS', icon: Eye, ground: '#E9ECFF', color: '#4356D6', figure: count(total?.impressions) },
    { title: 'CLICKS', icon: MousePointerClick, ground: '#FFF0DC', color: '#A65B00', figure: count(total?.clicks) },
    { title: 'ORDERS', icon: PackageCheck, ground: '#E0F7EA', color: '#0B7A3B', figure: count(orders) },
    {
      title: 'COMMISSIONS',
      icon: CircleDollarSign,
      ground: '#FBE7F3',
      color: '#A8246F',
      figure: `$${dollars(total?.commissions)}`,
    },
  ]

  return (
    <DefaultButton onPress={openData} activeOpacity={0.8}>
      <CardTitle text="Insights" tag="Recent 30 days" hasArrow />
      <View style={styles.tiles}>
        {tiles.map(({ title, icon, ground, color, figure }) => (
          <View key={title} style={styles.tile}>
            <View style={[styles.icon, { backgroundColor: ground }]}>
              <Vector icon={icon} size={pt(36)} color={color} />
            </View>
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text numberOfLines={1} style={styles.figure}>
                {figure}
              </Text>
            </View>
          </View>
        ))}
      </View>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: pt(686),
    alignSelf: 'center',
    gap: pt(6),
  },
  tile: {
    ...cardBox,
    flexDirection: 'row',
    alignItems: 'center',
    // two to a row, whatever rounding leaves
    flexGrow: 1,
    flexBasis: pt(300),
    height: pt(148),
    paddingLeft: pt(24),
  },
  icon: {
    width: pt(68),
    height: pt(68),
    borderRadius: pt(34),
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, marginLeft: pt(18) },
  title: { ...FONTS.SFProText500, fontSize: pt(20), lineHeight: pt(28), color: COLORS.gray14 },
  figure: { ...FONTS.SFProText600, fontSize: pt(34), lineHeight: pt(44), color: COLORS.black2 },
})
