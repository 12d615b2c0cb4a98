import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Image } from '@/components/pictures/Image'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { requestFailure } from '@/core/client/requestFailure'
import { showNoCancelModal } from '@/core/messages/showModal'
import { untilAnswered } from '@/core/messages/untilAnswered'
import type { UploadedFile } from '@/types/media'
import { ProgressPage } from './ProgressPage'
import { SelectVideoSheet } from './SelectVideoSheet'
import { UploadFooter } from './UploadFooter'
import { postOfVideo } from './uploadedPost'
import { useNewPost } from './useNewPost'
import { useUploads } from './useUploads'

/** Sends the video at once; the media store answers with frames of it, one of which becomes the cover. */
export function VideoUpload({ path, type }: { path: string; type: string }) {
  const moveOn = useMoveOn()
  const upload = useUploads()
  const { isSaving, isPosting, save } = useNewPost()
  const [percent, setPercent] = useState(0)
  const [video, setVideo] = useState<UploadedFile>()
  const [chosen, setChosen] = useState(0)

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    const onProgress = (sent: number) => setPercent(Math.min(99, Math.ceil(sent * 100)))
    const leave = () => moveOn(screen => screen.goBack())
    untilAnswered(() => upload({ path, type, onProgress })).then(setVideo, error => {
      const { isCanceled, isTold, status, text } = requestFailure(error)
      if (isCanceled) return
      if (!status || isTold) return leave() // she has given it up, or read why
      showNoCancelModal({ desc: text || (error as Error).message, okText: 'Got it', onOk: leave })
    })
  }, [])

  if (!video) return <ProgressPage percent={percent} />

  const cover = video.covers[chosen]
  return (
    <View style={styles.screen}>
      <Image source={{ uri: cover?.url }} style={styles.preview} accessibilityLabel="Cover" />
      <View style={styles.panel}>
        <SelectVideoSheet covers={video.covers} chosen={chosen} onSelect={setChosen} />
        <UploadFooter
          isSaving={isSaving}
          isPosting={isPosting}
          disabled={!cover}
          onSave={() => cover && save(() => postOfVideo(video, cover))}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000' },
  preview: { flex: 1 },
  panel: { backgroundColor: '#fff' },
})
