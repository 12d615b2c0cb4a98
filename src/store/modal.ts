import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  isModalVisible: false,
  modalOpt: { title: '', desc: '', btns: [] as { text: string; positive?: boolean; onPress?: () => void }[] },
  isLinkASModalVisible: false,
  isSocialsASModalVisible: false,
}

export const postModalSlice = createSlice({
  name: 'PostModal',
  initialState,
  reducers: setters(initialState),
})

export const { setIsModalVisible, setModalOpt, setIsLinkASModalVisible, setIsSocialsASModalVisible } =
  postModalSlice.actions
