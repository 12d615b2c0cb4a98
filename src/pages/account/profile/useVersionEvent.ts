import { VERSION } from '@/core/version'
import { useAppSelector } from '@/store/rootStore'

/** What is reported when the app's version is seen and pressed. */
export function useVersionEvent() {
  const latestVersion = useAppSelector(state => state.version.latestVersion)
  return (what: 'expo' | 'click') => ({
    eventName: `psn_versionupdate_${what}`,
    spmCurr: `vavorudi.psn.versionupdate_${what}`,
    eventData: { current_version_name: VERSION, latest_version_name: latestVersion },
  })
}
