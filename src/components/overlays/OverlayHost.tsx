import { Activity, createContext, type ReactNode, useCallback, useEffect, useRef, useState } from 'react'
import { useCoverAtChange } from '@/core/lastTap'
import { onBack } from '@/platform/input/backButton'
import { LayerView } from './LayerView'
import { TapCover } from './TapCover'

/** What lies above what; within a level the layer opened last lies on top. */
const LEVELS = { screen: 0, toast: 1, alert: 2 }

export interface Layer {
  level: keyof typeof LEVELS
  /** Takes touches, keyboard and screen readers away from everything below. */
  modal: boolean
  /** Its screen is covered by another one. */
  hidden: boolean
  /** Waits for its next opening. */
  closed: boolean
  /** At the back button and the Escape key. */
  onBack?: () => void
  content: ReactNode
}

type PlacedLayer = Layer & { id: string; order: number }
type PutLayer = (id: string, layer: Layer | undefined) => void

export const OverlayContext = createContext<PutLayer | undefined>(undefined)

/** Draws the app and, above all its screens, the sheets, dialogs, alerts and toasts that `Overlay` hands over. */
export function OverlayHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<PlacedLayer[]>([])
  const openings = useRef(0)

  const put = useCallback<PutLayer>((id, layer) => {
    const order = layer && ++openings.current
    setLayers(all => {
      const known = all.find(other => other.id === id)
      if (!layer || !order) return all.filter(other => other !== known)
      if (!known) return [...all, { ...layer, id, order }]
      if (layer.closed && known.closed) return all
      const opens = layer.modal && !known.modal
      const next = { ...layer, id, order: opens ? order : known.order }
      // what a closed layer holds is not drawn anew
      if (layer.closed) next.content = known.content
      return all.map(other => (other === known ? next : other))
    })
  }, [])

  const open = layers
    .filter(layer => layer.modal && !layer.hidden)
    .sort((one, other) => heightOf(other) - heightOf(one))
  const top = open[0]
  const closable = open.filter(layer => layer.onBack).length
  const lastToast = layers.findLast(layer => layer.level === 'toast')

  useCoverAtChange(top?.id)
  useEffect(() => (top ? onBack(() => top.onBack?.(), closable) : undefined), [top, closable])

  return (
    <OverlayContext.Provider value={put}>
      <LayerView covered={top !== undefined}>{children}</LayerView>
      {layers.map(layer => (
        <LayerView
          key={layer.id}
          zIndex={heightOf(layer)}
          onBack={layer.onBack}
          modal={layer.modal && !layer.hidden}
          covered={layer !== top && layer.level !== 'toast'}
          // they all stand in the middle
          hidden={layer.hidden || (layer.level === 'toast' && layer !== lastToast)}
        >
          <Activity mode={layer.closed ? 'hidden' : 'visible'}>{layer.content}</Activity>
        </LayerView>
      ))}
      <TapCover />
    </OverlayContext.Provider>
  )
}

const heightOf = ({ level, order }: PlacedLayer) => LEVELS[level] * 1e6 + order
