import type { ComponentType } from 'react'
import { useAppSelector } from '@/store/rootStore'

/** A screen that begins anew when another account's data is there: what was typed belongs to the one before. */
export const perAccount =
  <Props extends object>(Screen: ComponentType<Props>): ComponentType<Props> =>
  props => <Screen key={useAppSelector(state => state.userInfo.userInfoData.data?.id)} {...props} />
