import { createAudioPlayer, setAudioModeAsync } from 'expo-audio'

/** Plays one of the app's own sounds once, unless the phone is muted. */
export function playSound(sound: number) {
  void setAudioModeAsync({ playsInSilentMode: false })
  const player = createAudioPlayer(sound)
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
    if (didJustFinish) player.remove()
  })
  player.play()
}
