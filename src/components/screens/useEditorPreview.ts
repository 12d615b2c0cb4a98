import { EDITOR_STATUS_ENUM } from '@/store/editorPosition'
import { useAppSelector } from '@/store/rootStore'

/** Whether the bio editor shows its read-only preview, in which the controls that edit the page are off. */
export function useEditorPreview() {
  return useAppSelector(state => state.editorPosition.editorPlatformPosition === EDITOR_STATUS_ENUM.PREVIEW)
}
