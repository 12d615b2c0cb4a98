import { createAudioPlayer, setAudioModeAsync } from 'expo-audio'

/** Plays one of the app's own sounds once, unless the phone is muted. */
export function playSound(sound: number) {
  // Before that holds, phones stop the music of other apps.
  void setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' }).then(() => {
    const player = createAudioPlayer(sound)
    player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
      if (didJustFinish) player.remove()
    })
    player.play()
  })
}
