export interface SpokenButton {
  title: string
  onPress: () => void
}

export interface SpokenButtonsProps {
  buttons: SpokenButton[]
}
