import { setting } from '@/core/setting'
import { useAppSelector } from '@/store/rootStore'

/** Where visitors find the creator's page. */
export const usePublicAddress = () =>
  useAppSelector(({ userInfo: { userInfoData } }) =>
    [setting('SHARE_URL'), userInfoData.data?.alias || userInfoData.data?.name].join('/'),
  )
