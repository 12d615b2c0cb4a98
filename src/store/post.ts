import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Id, Page } from '@/types/common'
import type { FeedEntry, SocialMedia } from '@/types/feed'
import { setters } from './setters'

export interface ImportedMedia {
  data?: (SocialMedia & { checked?: boolean })[]
  paging?: { hasMore?: boolean }
  /** The last one loaded. */
  page?: number
}

const initialState = {
  /** The page's shop: the first page, followed by every one loaded since. */
  postList: {} as Partial<Page<FeedEntry>>,
  postListDone: false,
  postListHasMore: true,
  fetchingPostList: false,
  fetchingPostListLoadMore: false,
  /** The entry that a screen works on, with its place in the list shown. */
  currentEditPost: {} as { item?: FeedEntry; index?: number },
  /** Asks the editor to open its Shop sheet. */
  showPostSheet: false,

  /** The creator's media on Instagram or TikTok, to import from. */
  IGPostList: {} as ImportedMedia,
  fetchingIGPostList: false,
  fetchingIGPostListLoadMore: false,
  IGPostListFailed: false,
  /** Whether new ones are imported by themselves: as stored, and as the switch stands now. */
  IGAutoSaveOriginStatus: '' as '' | { value: string; metadata?: { updatedTime: string } },
  IGAutoSaveCurrentStatus: '' as '' | 'true' | 'false',
}

export const postSlice = createSlice({
  name: 'Post',
  initialState,
  reducers: {
    ...setters(initialState),
    setPostList(state, action: PayloadAction<Partial<Page<FeedEntry>>>) {
      state.postList = action.payload
      state.postListDone = true
    },
    setIGPostItemChecked({ IGPostList }, { payload }: PayloadAction<{ id: Id; value: boolean }>) {
      const medium = IGPostList.data?.find(({ id }) => id === payload.id)
      if (medium) medium.checked = payload.value
    },
    /** For another visit of the import screen. */
    clearImport(state) {
      state.IGPostList = {}
      state.IGPostListFailed = false
      state.IGAutoSaveOriginStatus = ''
      state.IGAutoSaveCurrentStatus = ''
    },
    clearPostList(state) {
      state.postList = {}
      state.postListDone = false
      state.fetchingPostList = false
      state.fetchingPostListLoadMore = false
    },
  },
})

export const {
  clearImport,
  clearPostList,
  setCurrentEditPost,
  setFetchingPostList,
  setFetchingPostListLoadMore,
  setFetchingIGPostList,
  setFetchingIGPostListLoadMore,
  setIGAutoSaveCurrentStatus,
  setIGAutoSaveOriginStatus,
  setIGPostItemChecked,
  setIGPostList,
  setIGPostListFailed,
  setPostList,
  setPostListHasMore,
  setShowPostSheet,
} = postSlice.actions

export const tickedMedia = ({ IGPostList }: typeof initialState) =>
  IGPostList.data?.filter(({ checked }) => checked) ?? []

/** The switch for later imports stands otherwise than it is stored. */
export const isAutoSaveMoved = ({ IGAutoSaveCurrentStatus, IGAutoSaveOriginStatus }: typeof initialState) =>
  IGAutoSaveCurrentStatus !== '' && IGAutoSaveCurrentStatus !== (IGAutoSaveOriginStatus || undefined)?.value

/** The post that products are picked for, if any. */
export function editedPost({ post }: { post: typeof initialState }) {
  const { item } = post.currentEditPost
  return item?.type === 'Post' ? item.data : undefined
}
