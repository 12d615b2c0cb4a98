import { type ReactNode, useCallback, useMemo, useRef } from 'react'
import { type ScrollViewProps, StyleSheet, View } from 'react-native'
import { type MasonryHandle, RecyclerListLottie } from '@/components/lists/RecyclerListLottie'
import { ImageBackgroundCp } from '@/components/pictures/ImageBackgroundCp'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import { Tried, TriedPage } from '@/pages/bio/appearance/TryOn'
import { Footer } from '@/pages/bio/templates/Footer'
import { PageHead } from '@/pages/bio/templates/PageHead'
import { renderCollections, renderShopBanner } from '@/pages/bio/templates/renderBlocks'
import { useAppSelector } from '@/store/rootStore'
import type { FeedEntry } from '@/types/feed'
import type { BioTemplate } from '@/types/template'
import { shownEntries } from './shownEntries'
import { useShopPages } from './useShopPages'

interface PageWithShopProps {
  page: BioTemplate
  /** All entries of the shop, unless only some are for those who look at it. */
  isFor?: (entry: FeedEntry) => boolean
  renderTile: (tile: { item: FeedEntry; index: number }) => ReactNode
  /** Scrolls with the page, above it. */
  top?: ReactNode
  headHeight: number
  /** Told at every change: the tiles begin where the head ends. */
  onHeadHeight: (height: number) => void
  refreshControl?: ScrollViewProps['refreshControl']
}

const TABS_HEIGHT = pt(84)

/** A page with its shop below it, as visitors scroll through it. */
export function PageWithShop({
  page,
  isFor,
  renderTile,
  top,
  headHeight,
  onHeadHeight,
  refreshControl,
}: PageWithShopProps) {
  const grid = useRef<MasonryHandle>(null)
  const { parentId } = page
  const isShopEmpty = useAppSelector(({ post }) => post.postListDone && !post.postList.data?.length)
  const { isComing, isMissing, reload, paging } = useShopPages()
  const shown = useAppSelector(shownEntries)
  const data = useMemo(() => (isFor ? shown.filter(isFor) : shown), [shown, isFor])

  const showTiles = useCallback(
    () => grid.current?.scrollTo({ y: headHeight - TABS_HEIGHT, animated: true }),
    [headHeight],
  )

  // Drawn once while a finger tries colours on: only the parts in "Tried" follow it.
  const list = (
    <RecyclerListLottie
      ref={grid}
      data={data}
      keyExtractor={entry => entry.id}
      renderItem={renderTile}
      gap={pt(24)}
      headerHeight={headHeight}
      renderHeader={() => (
        <View style={styles.head} onLayout={({ nativeEvent }) => onHeadHeight(nativeEvent.layout.height)}>
          {top}
          <Tried>{tree => <PageHead moduleName={parentId} element={tree} clickToTop={showTiles} />}</Tried>
        </View>
      )}
      overrideRowRenderer={() => (
        <Tried>
          {tree =>
            isShopEmpty ? renderShopBanner(parentId, tree, true) : renderCollections(parentId, tree, true, showTiles)
          }
        </Tried>
      )}
      renderFooter={() =>
        isMissing ? (
          <View style={styles.missing}>
            <OfflinePage reload={reload} />
          </View>
        ) : (
          <View style={isComing && styles.coming}>
            <Tried>
              {tree => (
                <Footer
                  moduleName={parentId}
                  element={tree}
                  type={isComing || paging.fetchingLoadMore ? 'loading' : undefined}
                  showEmptyContainer={!data.length && !isComing}
                />
              )}
            </Tried>
          </View>
        )
      }
      {...paging}
      scrollViewProps={{
        refreshControl,
        keyboardShouldPersistTaps: 'handled',
        style: headHeight === 0 && styles.unmeasured,
      }}
    />
  )
  return (
    <TriedPage page={page}>
      <Tried>
        {tree => (
          <ImageBackgroundCp moduleName={parentId} block={tree}>
            {list}
          </ImageBackgroundCp>
        )}
      </Tried>
    </TriedPage>
  )
}

const styles = StyleSheet.create({
  // As high as what it holds, whatever room the grid has kept for it.
  head: { position: 'absolute', top: 0, left: 0, right: 0 },
  // The tiles would lie over the head.
  unmeasured: { opacity: 0 },
  // A collection chosen far down the page leaves its tab in view. Without this room the page would jump to its start.
  coming: { minHeight: SIZES.height },
  missing: { height: pt(640), margin: pt(24), borderRadius: pt(16), backgroundColor: COLORS.white },
})
