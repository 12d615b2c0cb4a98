import { useEffect, useState } from 'react'
import { bindDEZaccount, getDEZstatus } from '@/actions/bio/dez'
import { askAboutStaleDez } from '@/actions/bio/staleDez'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { formFooter, overviewFooter } from '@/components/overlays/sheetFooter'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { showModal } from '@/core/messages/showModal'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { AddProductSheet } from '@/pages/product/picking/AddProductSheet'
import { setCurrentSearchPosition } from '@/store/editorPosition'
import { useAppDispatch } from '@/store/rootStore'
import { DezAddress } from './sources/DezAddress'
import { PostSheet } from './sources/PostSheet'
import type { PostSource } from './sources/postSources'
import { ShopStart } from './sources/ShopStart'

const EXPOSURES = {
  posts: { eventName: 'post_expo', spmCurr: 'vavorudi.bioedit.post_way' },
  products: {
    eventName: 'add_pro_expo',
    spmCurr: 'vavorudi.bioedit.add_pro_area',
    eventData: { type: 'product' },
  },
}

interface BioPostsProps {
  showSheet: boolean
  /** Called when the sheet wants to close, and again once it has gone down. */
  onClose: () => void
}

/** Everything new in the page's shop starts here: a post, or a product by itself. */
export function BioPosts({ showSheet, onClose }: BioPostsProps) {
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  const [view, setView] = useState<'start' | 'posts' | 'products' | 'dezAddress'>('start')
  const [source, setSource] = useState<PostSource>('Instagram')
  const [dezUrl, setDezUrl] = useState('')
  /** The sheet also opens by itself, to show the DEZ posts. */
  const [showsDez, setShowsDez] = useState(false)

  const close = () => {
    setShowsDez(false)
    onClose()
  }
  const startAnew = () => {
    setView('start')
    setSource('Instagram')
    setDezUrl('')
    close()
  }
  const choose = (kind: 'posts' | 'products') => {
    dispatch(setCurrentSearchPosition(kind === 'posts' ? 'ADD_PRODUCT_TO_POST' : 'ADD_PRODUCT_TO_MASONRY'))
    setView(kind)
    setDezUrl('')
    trackPageExposure(dispatch, EXPOSURES[kind])
  }
  const showDez = () => {
    choose('posts')
    setSource('DEZ')
    setShowsDez(true)
  }

  const openOnDez = () => {
    trackClick(dispatch, { eventName: 'shop_click', spmCurr: 'vavorudi.bioedit.nav.shop' })
    showDez()
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit of the editor
  useEffect(() => {
    dispatch(getDEZstatus()).then(() => dispatch(askAboutStaleDez({ moveOn, showDezPosts: openOnDez })))
  }, [])

  function confirmDez(url: string, username: string) {
    close()
    showModal({
      title: 'Are you sure you want to sync up to 100 most recent posts this time?',
      desc: `New DEZ posts will be automatically synced from now on.\nDEZ account: ${username}`,
      cancelText: 'Nope',
      okText: 'Sure',
      onOk: () => {
        void dispatch(bindDEZaccount({ dezUserName: username, dezUrl: url }))
        showDez()
      },
      cancelableOptions: { cancelable: true },
    })
  }

  const click = (element: string, goOn: () => void) => () => {
    trackClick(dispatch, { eventName: `post_${element}_click`, spmCurr: `vavorudi.bioedit.post_${element}_btn` })
    goOn()
  }
  const backToStart = click('back', () => setView('start'))

  return (
    <CActionSheet
      id="bioPosts"
      showSheet={showSheet || showsDez}
      onClose={startAnew}
      defaultOverlayOpacity={0.2}
      accessibilityLabel="Shop"
      showFooter={view === 'start' || view === 'posts'}
      footerOpt={view === 'start' ? overviewFooter('Shop', click('hide', close)) : formFooter('Add Post', backToStart)}
      showModeRender={
        <>
          {view === 'start' && <ShopStart onChoose={choose} />}
          {view === 'posts' && (
            <PostSheet source={source} onSource={setSource} onClose={close} onEnterDez={() => setView('dezAddress')} />
          )}
          {view === 'products' && <AddProductSheet onClose={() => setView('start')} select={close} />}
          {view === 'dezAddress' && (
            <DezAddress
              url={dezUrl}
              onChange={setDezUrl}
              onFound={confirmDez}
              onLeave={() => {
                setSource('DEZ')
                setView('posts')
              }}
            />
          )}
        </>
      }
    />
  )
}
