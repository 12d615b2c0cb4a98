import type { RootState } from '@/store/rootStore'

/** The page in the editor; none while its placeholder stands there, so that nothing can reach another page. */
export const openPage = ({ editor }: RootState) => (editor.previewSwitch ? undefined : editor.myTemplateDetail.data)
