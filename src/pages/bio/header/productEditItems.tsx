import { editConvertProductsForMasnory, editConvertProductsForPost } from '@/actions/bio/editProduct'
import { BackButton } from '@/components/header/BackButton'
import { HeaderAction } from '@/components/header/HeaderAction'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import { PRODUCT_EDIT_POSITION, PRODUCT_EDIT_TYPE, PRODUCT_FROM_POSITION } from '@/store/editorPosition'
import { type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'

// One product of a post or of the shop. Only products made from an address can be changed.

const isConverted = ({ product }: RootState) => product.currentEditProduct.data?.from === 'Converts'

function isEditable(state: RootState) {
  const { currentProductEditPosition, currentProductEditType } = state.editorPosition
  const { FOR_EDIT, FOR_EDIT_AND_SAVE } = PRODUCT_EDIT_TYPE
  return (
    isConverted(state) &&
    currentProductEditPosition !== PRODUCT_EDIT_POSITION.FOR_REATILERS_SHOW &&
    (currentProductEditType === FOR_EDIT || currentProductEditType === FOR_EDIT_AND_SAVE)
  )
}

export function ProductEditBack() {
  return useAppSelector(isEditable) ? (
    <BackButton eventName="back_edit_product" spmCurr="vavorudi.edp.back" />
  ) : (
    <BackButton eventName="back_pd" spmCurr="vavorudi.pd.back" />
  )
}

export function ProductEditTitle() {
  return <HeaderTitle text={useAppSelector(isEditable) ? 'Edit Product' : 'Product Details'} />
}

export function ProductEditSave() {
  const dispatch = useAppDispatch()
  const isShown = useAppSelector(
    state => isConverted(state) && state.editorPosition.currentProductEditType === PRODUCT_EDIT_TYPE.FOR_EDIT,
  )
  const isChanged = useAppSelector(state => Boolean(state.product.currentEditProductNext.data))
  const from = useAppSelector(state => state.editorPosition.currentProductFromPosition)

  const save = () => {
    if (from === PRODUCT_FROM_POSITION.MASONARY) void dispatch(editConvertProductsForMasnory())
    if (from === PRODUCT_FROM_POSITION.PRODUCT_POST) void dispatch(editConvertProductsForPost())
  }

  return isShown && <HeaderAction title="Save" disabled={!isChanged} onPress={save} />
}
