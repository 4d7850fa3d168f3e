import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { Company } from '@/api'

/** The company of a business client; null until loaded. */
interface CompanyState {
  content: Company | null
}

const initialState: CompanyState = { content: null }

const slice = createSlice({
  name: 'company',
  initialState,
  reducers: {
    setCompany: (state, { payload }: PayloadAction<{ company: Company }>) => {
      state.content = payload.company
    },
  },
})

export const CompanyActions = slice.actions
export const reducer = slice.reducer
