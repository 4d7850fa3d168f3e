/** The tabs of the reports. */
export enum ReportsTabs {
  ReportListTab,
  CreateReportTab,
}
