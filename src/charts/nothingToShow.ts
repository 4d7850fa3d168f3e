/**
 * The default text of the line and bar charts without data.
 */
export const nothingToShow = 'Nothing to show just yet'
