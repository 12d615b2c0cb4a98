import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { loadDetails } from '@/actions/data/details'
import { refreshFigures } from '@/actions/data/metrics'
import { Flex } from '@/components/Flex'
import { pt } from '@/core/look/pt'
import { clearDetailChoices, setCurMenu, setSortType } from '@/store/dataDetail'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { DetailMenu } from './DetailMenu'
import { DetailPages } from './DetailPages'
import { SortButton } from './SortButton'

/** What each post, product and link brought. */
export function Details() {
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const { curMenu, sortType, fetchingList } = useAppSelector(state => state.dataDetail)
  const { socialTypeChecks, fetchingDataSociaType } = useAppSelector(state => state.data)

  useEffect(() => {
    if (hasAccount && socialTypeChecks.length) void dispatch(loadDetails(curMenu))
  }, [dispatch, hasAccount, curMenu, socialTypeChecks])

  return (
    <View style={styles.fill}>
      <Flex style={styles.header}>
        <DetailMenu
          active={curMenu}
          onChange={menu => {
            dispatch(clearDetailChoices())
            dispatch(setCurMenu(menu))
          }}
        />
        <SortButton
          id="detailSortBy"
          sort={sortType}
          onChange={sort => {
            dispatch(setSortType(sort))
            void dispatch(loadDetails(curMenu))
          }}
        />
      </Flex>
      <DetailPages
        list={curMenu}
        isLoading={fetchingList || fetchingDataSociaType}
        onRefresh={() => dispatch(refreshFigures(() => dispatch(loadDetails(curMenu))))}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { height: pt(96), paddingHorizontal: pt(32), justifyContent: 'space-between' },
})
