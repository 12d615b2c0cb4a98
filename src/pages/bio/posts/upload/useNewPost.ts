import { useState } from 'react'
import { createPosts } from '@/actions/bio/createPosts'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { requestFailure } from '@/core/client/requestFailure'
import { showNoCancelModal } from '@/core/messages/showModal'
import { tellFailure } from '@/core/messages/tellFailure'
import { useAppDispatch } from '@/store/rootStore'
import type { NewPost } from '@/types/feed'

/** Puts a post into the shop and leaves the screen; after a failure "Save" can be pressed again. */
export function useNewPost() {
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  const [isSaving, setSaving] = useState(false)
  const [isPosting, setPosting] = useState(false)

  /** Without a post there is nothing to do yet. */
  async function save(makePost: () => Promise<NewPost | undefined> | NewPost) {
    if (isSaving) return
    setSaving(true)
    try {
      const post = await makePost()
      if (!post) return
      setPosting(true)
      await dispatch(createPosts([post]))
      showNoCancelModal({
        desc: "Don't forget to add products! Posts with no products won't be exposed to your audience.",
        okText: 'Got it',
      })
      moveOn(screen => screen.goBack())
    } catch (error) {
      dispatch(tellFailure(requestFailure(error)))
    } finally {
      setSaving(false)
      setPosting(false)
    }
  }

  return {
    isSaving,
    /** The post may stand in the shop already: too late to give it up. */
    isPosting,
    save,
  }
}
