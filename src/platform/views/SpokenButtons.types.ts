export interface SpokenButtonsProps {
  buttons: { title: string; onPress: () => void }[]
}
