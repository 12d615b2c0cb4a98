import type { RootState } from './rootReducer'

/** The page in the editor; none while its placeholder stands there, so that nothing can reach another page. */
export const editedPage = ({ editor: { editorPage, myTemplateDetail } }: RootState) =>
  editorPage?.state === 'open' && myTemplateDetail.data?.id === editorPage.id ? myTemplateDetail.data : undefined
