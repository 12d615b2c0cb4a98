import type { CaseReducer, PayloadAction } from '@reduxjs/toolkit'

type Setters<State> = {
  [Field in keyof State & string as `set${Capitalize<Field>}`]: CaseReducer<State, PayloadAction<State[Field]>>
}

/** One reducer per field of a slice, named `set` + field, that replaces the field with what it is given. */
export function setters<State extends object>(initialState: State): Setters<State> {
  const reducers = Object.keys(initialState).map(field => [
    `set${field.charAt(0).toUpperCase()}${field.slice(1)}`,
    (state: State, action: PayloadAction<State[keyof State]>) => {
      state[field as keyof State] = action.payload
    },
  ])
  return Object.fromEntries(reducers)
}
