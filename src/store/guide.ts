import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { BubbleMarks, GuidePopParams } from '@/types/guide'
import { setters } from './setters'

const closedPop = {
  showGuidePopVisible: false,
  guidePopId: '',
  guidePopTitleText: '',
  guidePopBodyText: '',
  guidePopButtonText: '',
  currentStep: 0,
  stepTotal: 0,
}

const initialState = {
  ...closedPop,
  /** The last pop-up that was looked up has not been confirmed yet. */
  isShow: false,
  /** The DEZ alert is open; no pop-up is raised meanwhile. */
  dezErrorPop: false,
  /** The bubble marks in force: the account's, or a copy of the device's while nobody is signed in. */
  newGuidData: {} as BubbleMarks,
  /** Marks made on this device while nobody was signed in. */
  noLoginGuidData: {} as BubbleMarks,
}

const { setNewGuidData, ...otherSetters } = setters(initialState)

export const guideSlice = createSlice({
  name: 'Guide',
  initialState,
  reducers: {
    ...otherSetters,
    setNewGuideData: setNewGuidData,
    openGuidePop(state, action: PayloadAction<GuidePopParams>) {
      Object.assign(state, closedPop, action.payload, { showGuidePopVisible: true })
    },
    closeGuidePop(state) {
      Object.assign(state, closedPop)
    },
  },
})

export const { closeGuidePop, openGuidePop, setDezErrorPop, setIsShow, setNewGuideData, setNoLoginGuidData } =
  guideSlice.actions
