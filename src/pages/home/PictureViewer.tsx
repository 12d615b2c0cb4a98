import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Dialog } from '@/components/overlays/Dialog'
import { Zoomable } from '@/components/pictures/Zoomable'
import { WINDOW } from '@/core/look/pt'
import { SpokenButtons } from '@/platform/screenReader/SpokenButtons'
import { CachedImage } from '@/platform/views/CachedImage'

/** One picture over the whole screen, to be looked at closely; a tap closes it. */
export function PictureViewer({ address, onClose }: { address?: string; onClose: () => void }) {
  const [shown, setShown] = useState(address)
  if (address && address !== shown) setShown(address)

  return (
    <Dialog
      visible={address !== undefined}
      accessibilityLabel="Page of the lesson"
      onBack={onClose}
      overlayColor="#000"
      style={styles.box}
    >
      <Zoomable width={WINDOW.width} height={WINDOW.height} picture={address} onTap={onClose}>
        <CachedImage source={{ uri: shown }} fit="contain" priority="normal" isZoomed style={styles.picture} />
      </Zoomable>
      <SpokenButtons buttons={[{ title: 'Close', onPress: onClose }]} />
    </Dialog>
  )
}

const styles = StyleSheet.create({
  box: { borderRadius: 0, backgroundColor: 'transparent' },
  picture: { width: WINDOW.width, height: WINDOW.height },
})
