import type { RootState } from '@/store/rootStore'

/** The page in the editor; none while its placeholder stands there, so that nothing can reach another page. */
export const editedPage = ({ editor }: RootState) => (editor.previewSwitch ? undefined : editor.myTemplateDetail.data)
