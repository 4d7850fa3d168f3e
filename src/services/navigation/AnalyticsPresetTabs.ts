/** The tabs of the screen that lists all that a ready-made portfolio holds. */
export enum AnalyticsPresetTabs {
  Holdings,
  Regions,
  Sectors,
}
