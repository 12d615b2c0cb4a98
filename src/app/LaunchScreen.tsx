import { Flex } from '@/components/Flex'
import { Logo } from '@/components/pictures/Logo'
import { StandIn } from '@/components/screens/StandIn'

/** Nothing but the app's name. */
export const LaunchScreen = () => (
  <StandIn>
    <Flex style={{ flex: 1 }}>
      <Logo width={320} />
    </Flex>
  </StandIn>
)
