import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { getMyTemplateData } from '@/actions/bio/pages'
import { getPostList } from '@/actions/bio/post'
import { RefreshFlatList } from '@/components/lists/RefreshFlatList'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { MyTemplatePage } from './MyTemplatePage'
import { TemplatesOffline } from './TemplatesOffline'

const ONE_ROW = ['pages']

/** The creator's own pages. */
export function MyTemplate() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const isLoading = useAppSelector(state => state.editor.fetchingMyTemplateOptions)
  const hasFailed = useAppSelector(state => state.editor.myTemplateDataError)
  const hasShop = useAppSelector(state => state.post.postListDone)

  // The editor shows the shop at once when it is there already.
  useEffect(() => {
    if (isFocused && !hasShop) void dispatch(getPostList())
  }, [isFocused, hasShop, dispatch])

  const reload = () => void dispatch(getMyTemplateData())

  if (hasFailed) return <TemplatesOffline reload={reload} />
  return (
    <RefreshFlatList
      data={ONE_ROW}
      renderItem={() => <MyTemplatePage />}
      onRefresh={reload}
      refreshing={isLoading}
      hideNoMoreTitle
    />
  )
}
