import { StyleSheet } from 'react-native'
import { BackButton } from '@/components/header/BackButton'
import { CloseButton } from '@/components/header/CloseButton'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import type { HeaderTable } from '@/components/header/NavBarConfig'
import { FONTS } from '@/core/look/styles'
import { LeaveCollection, SaveAddedEntries, SaveCollection } from './collectionItems'
import { EditorButtons } from './EditorButtons'
import { PublishStatus } from './PublishStatus'
import { ProductEditBack, ProductEditSave, ProductEditTitle } from './productEditItems'
import { SaveImportedPosts } from './SaveImportedPosts'

const styles = StyleSheet.create({
  filter: { ...FONTS.SFProText600, textAlign: 'left' },
})

/** The bio editor and the pages that fill the creator's page. */
export const bioHeaders: HeaderTable = {
  BioEdit: {
    left: <BackButton eventName="edit_back_btn" spmCurr="vavorudi.bioedit.back_btn" />,
    middle: <PublishStatus />,
    right: <EditorButtons />,
  },
  BioPreview: { right: <CloseButton /> },
  BioFilter: {
    left: <HeaderTitle text="FILTER" style={styles.filter} />,
    right: <CloseButton eventName="back_bsfilter" spmCurr="vavorudi.bsfilter.close" />,
  },
  ProductEdit: { left: <ProductEditBack />, middle: <ProductEditTitle />, right: <ProductEditSave /> },
  CollectPicture: {
    left: <BackButton eventName="back_click" spmCurr="vavorudi.sp.back_btn" />,
    middle: <HeaderTitle text="Select posts" />,
    right: <SaveImportedPosts />,
  },
  BioCollections: { left: <BackButton />, middle: <HeaderTitle text="Collections" /> },
  CreateCollections: {
    left: <LeaveCollection type="create" />,
    middle: <HeaderTitle text="Create a collection" />,
    right: <SaveCollection type="create" />,
  },
  EditCollections: {
    left: <LeaveCollection type="edit" />,
    middle: <HeaderTitle text="Edit collection" />,
    right: <SaveCollection type="edit" />,
  },
  AddPostToCollection: {
    left: <CloseButton />,
    middle: <HeaderTitle text="Add items" />,
    right: <SaveAddedEntries />,
  },
}
