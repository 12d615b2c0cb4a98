import { StyleSheet, Text } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import type { ProgramRewards } from '@/types/activityPop'

const ThreeTasks = ({ totalReward }: ProgramRewards) => (
  <Text style={styles.tasks}>Complete 3 tasks and earn ${totalReward}.</Text>
)

/** For guests. */
export const invitation = {
  ground: ['#FFF1C9', '#FFD978'],
  Description: (_: ProgramRewards) => (
    <Text style={styles.text}>
      <Text style={styles.strong}>Welcome to KELPA! </Text>
      ——A social commerce platform to help you monetize with ease!
    </Text>
  ),
  ClosingLine: ThreeTasks,
  program: 'New User Program',
  button: 'Sign up NOW!',
} as const

/** For those who have just signed up. */
export const congratulation = {
  ...invitation,
  Description: ({ signUpReward }: ProgramRewards) => (
    <Text style={styles.text}>
      <Text style={styles.strong}>Congrats!🥳 </Text>You have earned <Text style={styles.strong}>${signUpReward}!</Text>{' '}
      Continue with our New User tutorial to earn more!
    </Text>
  ),
  button: 'Continue',
} as const

const Program = ({ name }: { name: string }) => (
  <Text style={styles.text}>
    Looks like the <Text style={styles.program}>{name} </Text>most suits you!
  </Text>
)

export const bioProgram = {
  ground: ['#F1ECFF', '#CFC2FF'],
  Description: () => <Program name="BIO Program" />,
  ClosingLine: () => (
    <Text style={styles.about}>
      VADUZEDU{' '}
      <Text style={styles.light}>
        is an AI-enhanced social storefront and a free link-in-bio that helps you capitalize all your traffic and
        content.
      </Text>
    </Text>
  ),
  program: 'Build your BIO',
  button: 'Go',
} as const

export const retailersProgram = {
  ground: ['#E6F8EC', '#B5E8C6'],
  Description: () => <Program name="Retailers Program" />,
  ClosingLine: () => (
    <Text style={styles.about}>
      Retailers{' '}
      <Text style={styles.light}>
        is where you can find all your favorite brands and products, generate instant affiliate links, and share
        wherever to earn high commissions.
      </Text>
    </Text>
  ),
  program: 'Share affiliate links from Retailers',
  button: 'Go',
} as const

const line = { marginTop: pt(24), marginBottom: pt(8), color: COLORS.weightBlack }

const styles = StyleSheet.create({
  text: { ...FONTS.SFProText300, ...line, fontSize: pt(28), lineHeight: pt(40) },
  strong: FONTS.SFProText500,
  program: { ...FONTS.SFProText600, textDecorationLine: 'underline', textDecorationColor: '#8B6CF6' },
  tasks: { ...FONTS.SFProText500, ...line, fontSize: pt(32), lineHeight: pt(42) },
  about: { ...FONTS.SFProText500, ...line, fontSize: pt(28), lineHeight: pt(38) },
  light: FONTS.SFProText300,
})
