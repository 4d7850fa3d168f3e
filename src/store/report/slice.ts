/*
 * Holds the client's statements and the kinds that can be asked for. Each action replaces its own
 * list whole and leaves the other alone, so the two can load in either order.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { Report, ReportType } from '@/api'

interface ReportState {
  /** The client's statements. */
  items: Report[]
  /** What kinds can be asked for. */
  types: ReportType[]
}

/**
 * Empty lists also stand for "not loaded yet": this state doesn't tell the two apart.
 */
const initialState: ReportState = { items: [], types: [] }

const slice = createSlice({
  name: 'report',
  initialState,
  reducers: {
    setReports: (state, { payload }: PayloadAction<{ reports: Report[] }>) => {
      state.items = payload.reports
    },
    setReportTypes: (state, { payload }: PayloadAction<{ types: ReportType[] }>) => {
      state.types = payload.types
    },
  },
})

export const ReportActions = slice.actions
export const reducer = slice.reducer
