/*
 * Loads the reports into the store when the list mounts and returns those that pass the filters.
 * Filtering happens here on the stored reports, so a changed filter sends no request.
 */
import { useEffect, useState } from 'react'
import type { Load } from '@/hooks'
import { useAppSelector, useRefreshing, useReportIO } from '@/hooks'
import { getReports } from '@/store'
import type { LoadStatus } from '../../ListStatus'
import type { FiltersState } from './useFilters'

const passes = <Value>(chosen: Value[], value: Value) => chosen.length === 0 || chosen.includes(value)

export const useReports = ({ type, date }: FiltersState) => {
  const { fetchReportsIO, fetchReportTypesIO } = useReportIO()
  const stored = useAppSelector(getReports)
  const [status, setStatus] = useState<LoadStatus>('loading')

  // A later success overwrites 'failed', so a retry clears the error.
  const load = async (how?: Load) => {
    const { error } = await fetchReportsIO(how)
    setStatus(error ? 'failed' : 'answered')
  }
  useEffect(() => {
    load()
  }, [])

  // A refresh also fetches the report types, which the load on mount doesn't, and it lasts until
  // both have answered.
  const { isRefreshing, handleRefresh } = useRefreshing((how) =>
    Promise.all([load(how), fetchReportTypesIO(how)]),
  )

  // A report must pass both filters. One without a year shows only while no year is chosen.
  const reports = stored.filter((report) => passes(type, report.type) && passes(date, report.year))
  return {
    reports,
    hasReports: reports.length > 0,
    // Stored reports count as an answer, even if the filters leave none of them.
    status: stored.length > 0 ? 'answered' : status,
    isRefreshing,
    handleRefresh,
  }
}
