import {
  createContext,
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useId,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react'
import { type LayoutChangeEvent, type LayoutRectangle, StyleSheet, View } from 'react-native'
import { placeOf } from '@/platform/views/placeOf'

interface Edge {
  sheet: RefObject<View | null>
  put: (id: string, piece: ReactNode) => void
}

const EdgeContext = createContext<Edge | undefined>(undefined)

/** Draws what `OverEdge` hands over above a sheet's content. It moves with the sheet. */
export function EdgeHost({ children }: { children: ReactNode }) {
  const sheet = useRef<View>(null)
  const [pieces, setPieces] = useState<Record<string, ReactNode>>({})
  const put = useCallback<Edge['put']>((id, piece) => setPieces(all => ({ ...all, [id]: piece })), [])
  const edge = useMemo(() => ({ sheet, put }), [put])

  return (
    <EdgeContext.Provider value={edge}>
      {children}
      <View ref={sheet} style={styles.layer}>
        {Object.values(pieces)}
      </View>
    </EdgeContext.Provider>
  )
}

/**
 * Lets a bubble reach over the edge of the sheet or list that would cut it off. It stands in its parent as it would
 * without, and takes no touches.
 */
export function OverEdge({ children }: { children: ReactNode }) {
  const edge = useContext(EdgeContext)
  const id = useId()
  const parent = useRef<View>(null)
  const [frame, setFrame] = useState<LayoutRectangle>()

  useLayoutEffect(() => {
    if (!frame) return
    const { x: left, y: top, width, height } = frame
    edge?.put(
      id,
      <View key={id} style={{ position: 'absolute', left, top, width, height }}>
        {children}
      </View>,
    )
  }, [edge, id, frame, children])
  useLayoutEffect(() => () => edge?.put(id, undefined), [edge, id])

  if (!edge) return children

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!parent.current || !edge.sheet.current) return
    // each in the window: a phone measures against nothing but what holds the view
    const place = placeOf(parent.current)
    const corner = placeOf(edge.sheet.current)
    setFrame({ ...layout, x: place.x - corner.x, y: place.y - corner.y })
  }
  return <View ref={parent} onLayout={measure} style={styles.layer} />
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
