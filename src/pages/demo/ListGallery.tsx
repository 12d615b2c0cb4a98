import Heart from 'lucide-react-native/icons/heart'
import X from 'lucide-react-native/icons/x'
import { type ComponentType, useCallback, useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { TextButton } from '@/components/buttons/TextButton'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { ListFooter } from '@/components/lists/ListFooter'
import { RecyclerListLottie } from '@/components/lists/RecyclerListLottie'
import { RefreshFlatList } from '@/components/lists/RefreshFlatList'
import { Image } from '@/components/pictures/Image'
import { CollapsibleWithRecyclerView } from '@/components/tabs/CollapsibleWithRecyclerView'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { SkeletonScreen } from '@/components/waiting/SkeletonScreen'
import { StoreSkeletonScreen } from '@/components/waiting/StoreSkeletonScreen'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { setting } from '@/core/setting'
import { WebView } from '@/platform/views/WebView'
import type { WebPage as WebPageInfo, WebViewHandle } from '@/platform/views/WebView.types'
import { setSkeletonModuleType } from '@/store/editor'
import { useAppDispatch } from '@/store/rootStore'
import type { TemplateStyle } from '@/types/template'
import type { MasonryEntry } from '@/utils/masonry'
import { drawPicture } from './drawPicture'
import { GallerySection } from './GallerySection'
import { HeightEqualExample } from './HeightEqualExample'

const PAGES: Record<string, ComponentType> = {
  'Masonry list': MasonryPage,
  'Empty boxes': EmptyBoxesPage,
  'List of rows': RowsPage,
  Sections: HeightEqualExample,
  'Tabs of lists': TabsPage,
  'Loading page': LoadingPage,
  'Offline page': () => <OfflinePage reload={() => {}} />,
  'Store home': () => <StoreSkeletonScreen type />,
  'Filtered list': () => <StoreSkeletonScreen />,
  'Web page': WebPage,
  'Arch page': () => <BioPage style="module3" />,
  'Square page': () => <BioPage style="module6" />,
  'Circle page': () => <BioPage style="module7" />,
}

/** Whole pages take the gallery's place while they are open. */
export function ListGallery({ open }: { open: (page: ComponentType) => void }) {
  return (
    <GallerySection title="Lists and whole pages">
      {Object.entries(PAGES).map(([name, page]) => (
        <TextButton key={name} title={name} size="small" color="light" onPress={() => open(page)} />
      ))}
    </GallerySection>
  )
}

function WebPage() {
  const view = useRef<WebViewHandle>(null)
  const [page, setPage] = useState<WebPageInfo>()
  return (
    <>
      <Text>{page?.url}</Text>
      <View style={styles.buttons}>
        <TextButton
          title="Back"
          size="small"
          color="light"
          disabled={!page?.canGoBack}
          onPress={() => view.current?.goBack()}
        />
        <TextButton
          title="Next"
          size="small"
          color="light"
          disabled={!page?.canGoForward}
          onPress={() => view.current?.goForward()}
        />
        <TextButton title="Reload" size="small" color="light" onPress={() => view.current?.reload()} />
      </View>
      <WebView ref={view} source={{ uri: `${setting('SHARE_URL')}/ana` }} onNavigationStateChange={setPage} />
    </>
  )
}

function BioPage({ style }: { style: TemplateStyle }) {
  const dispatch = useAppDispatch()
  useEffect(() => {
    dispatch(setSkeletonModuleType(style))
  }, [dispatch, style])
  return <SkeletonScreen />
}

/** A list that grows by a page at its end and starts anew when it is pulled down. */
function usePages<Item>(pageSize: number, pages: number, make: (index: number) => Item) {
  const page = (number: number) => Array.from({ length: pageSize }, (_, row) => make(number * pageSize + row))
  const [items, setItems] = useState(() => page(0))
  const [loaded, setLoaded] = useState(1)
  const [busy, setBusy] = useState<'refresh' | 'more' | ''>('')

  const load = (kind: 'refresh' | 'more', number: number) => {
    setBusy(kind)
    setTimeout(() => {
      setItems(earlier => (number ? [...earlier, ...page(number)] : page(0)))
      setLoaded(number + 1)
      setBusy('')
    }, 800)
  }
  const hasMore = loaded < pages
  return {
    items,
    refreshing: busy === 'refresh',
    fetchingLoadMore: busy === 'more',
    hasMore,
    refresh: () => load('refresh', 0),
    change: setItems,
    loadMore: () => hasMore && !busy && load('more', loaded),
  }
}

type Card = MasonryEntry & { id: string; saved?: boolean }

const SHAPES = [
  { width: 1080, height: 1350 },
  { width: 1080, height: 1080 },
  { width: 1600, height: 900 },
]
const makeCard = (index: number): Card =>
  index % 3
    ? { id: `${index}`, type: 'Post', data: { cover: SHAPES[(index % 7) % 3] } }
    : { id: `${index}`, type: 'Product' }

function MasonryPage() {
  const pages = usePages(2000, 2, makeCard)
  const { change } = pages
  const drawCard = useCallback(
    ({ item, index }: { item: Card; index: number }) => (
      <MasonryCard
        {...{ item, index }}
        onSave={() => change(cards => cards.map(card => (card === item ? { ...card, saved: !card.saved } : card)))}
        onRemove={() => change(cards => cards.filter(card => card !== item))}
      />
    ),
    [change],
  )
  return (
    <RecyclerListLottie
      data={pages.items}
      keyExtractor={card => card.id}
      gap={pt(24)}
      headerHeight={pt(120)}
      renderHeader={() => <Text style={styles.heading}>2,000 cards</Text>}
      renderItem={drawCard}
      renderFooter={() => <ListFooter {...pages} style={styles.footer} />}
      overrideRowRenderer={() => <Text style={[styles.heading, styles.bar]}>Stays at the top</Text>}
      onEndReached={pages.loadMore}
      loading={pages.refreshing}
      fetchingLoadMore={pages.fetchingLoadMore}
      hasMore={pages.hasMore}
      scrollViewProps={{
        refreshControl: <KelpaRefreshControl isRefreshing={pages.refreshing} onRefresh={pages.refresh} />,
      }}
    />
  )
}

const EMPTY_ROWS = Array.from({ length: 1000 }, (_, row) => row)

/** What the same grid costs without any content. */
function EmptyBoxesPage() {
  return (
    <ScrollView>
      {EMPTY_ROWS.map(row => (
        <View key={row} style={styles.boxes}>
          <View style={styles.emptyBox} />
          <View style={styles.emptyBox} />
        </View>
      ))}
    </ScrollView>
  )
}

interface MasonryCardProps {
  item: Card
  index: number
  onSave: () => void
  onRemove: () => void
}

function MasonryCard({ item, index, onSave, onRemove }: MasonryCardProps) {
  const { width = 347, height = 420 } = item.data?.cover ?? {}
  const name = `card ${item.id}`
  return (
    <View style={styles.card}>
      <Image
        source={{ uri: drawPicture(width, height, (Number(item.id) * 40) % 360) }}
        resizeMode="cover"
        style={styles.picture}
      />
      <View style={styles.buttons}>
        <IconButton
          accessibilityLabel={`${item.saved ? 'Forget' : 'Save'} ${name}`}
          type="image"
          source={Heart}
          color={item.saved ? COLORS.red : COLORS.gray14}
          style={styles.icon}
          onPress={onSave}
        />
        <IconButton
          accessibilityLabel={`Remove ${name}`}
          type="image"
          source={X}
          style={styles.icon}
          onPress={onRemove}
        />
        {item.type === 'Product' && <Text>${index}.00</Text>}
      </View>
    </View>
  )
}

function RowsPage() {
  const pages = usePages(50, 4, index => `Row ${index + 1}`)
  return (
    <RefreshFlatList
      data={pages.items}
      keyExtractor={row => row}
      renderItem={drawRow}
      refreshing={pages.refreshing}
      onRefresh={pages.refresh}
      onEndReached={pages.loadMore}
      onEndReachedThreshold={0.2}
      hasMore={pages.hasMore}
      fetchingLoadMore={pages.fetchingLoadMore}
      noMoreStyle={styles.footer}
    />
  )
}

const TABS = ['Posts', 'Products', 'Links'].map(title => ({ key: title, title }))

function TabsPage() {
  const [index, setIndex] = useState(0)
  const pages = usePages(30, 1, row => `${row + 1}`)
  return (
    <CollapsibleWithRecyclerView
      navigationState={{ index, routes: TABS }}
      onIndexChange={setIndex}
      isRefreshing={pages.refreshing}
      onStartRefresh={pages.refresh}
      renderScrollHeader={() => <Text style={[styles.heading, styles.tall]}>Slides away</Text>}
      renderScene={({ route, scroll }) => (
        <ScrollView {...scroll}>
          {pages.items.map(row => (
            <Text key={row} style={styles.row}>
              {route.title} {row}
            </Text>
          ))}
        </ScrollView>
      )}
    />
  )
}

const drawRow = ({ item }: { item: string }) => (
  <DefaultButton>
    <Text style={styles.row}>{item}</Text>
  </DefaultButton>
)

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: pt(24) },
  heading: { ...FONTS.SFProText600, fontSize: pt(36), padding: pt(24), color: COLORS.black2 },
  tall: { height: pt(300), backgroundColor: COLORS.pink },
  bar: { backgroundColor: COLORS.white },
  boxes: { flexDirection: 'row', height: 216, padding: 4, gap: 8 },
  emptyBox: { flex: 1, backgroundColor: COLORS.gary2 },
  card: { flex: 1, marginBottom: pt(8) },
  picture: { width: '100%', flex: 1 },
  icon: { width: pt(40), height: pt(40) },
  footer: { marginVertical: pt(40) },
  row: { ...FONTS.SFProText400, fontSize: pt(30), padding: pt(32) },
})
