import { Text } from 'react-native'

/** Kept for links of earlier versions. */
export const MasterRewardsList = () => <Text>DiscipleRewardsList</Text>
