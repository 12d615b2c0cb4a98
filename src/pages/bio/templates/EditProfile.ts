import { createContext, useContext } from 'react'

/** Opens the sheet that a press on the profile's texts and its picture leads to. */
export const EditProfile = createContext(() => {})

export const useEditProfile = () => useContext(EditProfile)
