/** For a list of up to some thousand rows: only those near the screen are drawn, several at a time. */
export const longList = {
  windowSize: 5,
  updateCellsBatchingPeriod: 100,
  // A row is drawn anew only when `renderItem` or its item has changed. The library's types lack this switch.
  strictMode: true,
}
