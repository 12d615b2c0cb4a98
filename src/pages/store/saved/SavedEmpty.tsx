import Coffee from 'lucide-react-native/icons/coffee'
import { Flex } from '@/components/Flex'
import { QuotedText } from '@/components/waiting/QuotedText'

/** Invites to save something. */
export const SavedEmpty = () => (
  <Flex style={{ flex: 1 }}>
    <QuotedText lines={['ADD ITEMS TO YOUR SAVED', ['FROM *KELPA STORE*', Coffee]]} />
  </Flex>
)
