/**
 * Supplies three link handlers that do nothing and return undefined.
 */
const nothing = () => {}
export const useBrimvaleLinks = () => ({
  handlePressOnTerms: nothing,
  handlePressOnRiskDisclosure: nothing,
  handleHelpCentreAsync: nothing,
})
