import Bandage from 'lucide-react-native/icons/bandage'
import type { ReactElement } from 'react'
import { TroublePage } from '@/components/waiting/TroublePage'
import { Guard } from './Guard'
import { StandIn } from './StandIn'

/** The `screenLayout` of every navigator: a screen that can't be drawn leaves the rest of the app working. */
export const guardScreen = ({ children }: { children: ReactElement }) => (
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
)
