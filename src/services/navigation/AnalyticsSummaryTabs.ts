/** The tabs of the analytics of a portfolio, or of the whole account. */
export enum AnalyticsSummaryTabs {
  Regions,
  Sectors,
  Holdings,
  Assets,
}
