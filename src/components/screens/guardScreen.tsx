import Bandage from 'lucide-react-native/icons/bandage'
import type { ReactElement } from 'react'
import { LoadingToast } from '@/components/overlays/LoadingToast'
import { TroublePage } from '@/components/waiting/TroublePage'
import { Guard } from './Guard'
import { StandIn } from './StandIn'

interface GuardedScreen {
  children: ReactElement
  /** Stays in sight under the loading layer. */
  showsWhileLoading?: boolean
}

/**
 * The `screenLayout` of every navigator: a screen that can't be drawn leaves the rest of the app working, and each has
 * the loading layer.
 */
export const guardScreen = ({ children, showsWhileLoading }: GuardedScreen) => (
  <>
    <Guard
      instead={tryAgain => (
        <StandIn>
          <TroublePage
            icon={Bandage}
            title="Something went wrong"
            desc="This page can't be shown. Please try again."
            reload={tryAgain}
          />
        </StandIn>
      )}
    >
      {children}
    </Guard>
    <LoadingToast isClear={showsWhileLoading} />
  </>
)
