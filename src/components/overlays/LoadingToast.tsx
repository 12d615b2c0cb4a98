import { HeaderShownContext } from '@react-navigation/elements'
import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { useContext } from 'react'
import { useInFront } from '@/components/screens/useInFront'
import { leaveLoading } from '@/store/loading'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { LoadingLayer } from './LoadingLayer'
import { Overlay } from './Overlay'
import { WayBack } from './WayBack'

interface LoadingToastProps {
  /** Follows `visible` instead of what the screen waits for. */
  modal?: boolean
  visible?: boolean
  /** Leaves in sight what lies below. */
  isClear?: boolean
  /** In place of leaving the screen. */
  onBack?: () => void
}

/** A layer over the whole screen that takes every touch while something loads. Going back leaves the screen. */
export function LoadingToast({ modal, visible, isClear, onBack }: LoadingToastProps) {
  const dispatch = useAppDispatch()
  const isInFront = useInFront()
  const navigation = useContext(NavigationContext)
  const hasHeader = useContext(HeaderShownContext)
  const { name: screen = '' } = useContext(NavigationRouteContext) ?? {}
  const isLoading = useAppSelector(state => state.loading.loadingVisible.some(wait => wait.screen === screen))
  if (!isInFront || !(modal ? visible : isLoading)) return null

  function leave() {
    dispatch(leaveLoading({ screen }))
    if (navigation?.canGoBack()) navigation.goBack()
  }

  return (
    <Overlay modal onBack={onBack ?? leave}>
      <LoadingLayer style={isClear && { backgroundColor: 'transparent' }} />
      {/* nothing leads back from a tab */}
      {navigation?.getState()?.type === 'stack' && (
        <WayBack onWhite={hasHeader || !!isClear} onPress={onBack ?? leave} />
      )}
    </Overlay>
  )
}
