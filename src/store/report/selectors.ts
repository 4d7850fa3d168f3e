/*
 * Reads the statements and the kinds of report from the state.
 */
import type { Report } from '@/api'
import type { RootState } from '../types'

/**
 * Shared, so that repeated reads give the same array.
 */
const noReports: Report[] = []

export const getReports = ({ report }: RootState) => report.items ?? noReports

export const getReportTypes = ({ report }: RootState) => report.types
