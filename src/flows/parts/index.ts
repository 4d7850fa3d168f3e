export type { AccountSteps } from './accountPart'
export {
  accountPart,
  checkDeclaration,
  chooseAccount,
  hasChoiceOfAccount,
  takeGeneralAccount,
} from './accountPart'
export { showCreated } from './afterCreation'
export { autoInvestPart, showAutoInvestOptions } from './autoInvestPart'
export { askForPushes, consentPart } from './consentPart'
export { pendingOrderPart } from './pendingOrderPart'
export { phonePart } from './phonePart'
export {
  beginRetake,
  retakeQuestionnairePart,
  showProjections,
  withoutAnswers,
} from './retakeQuestionnairePart'
export { securityChoicePart } from './securityChoicePart'
export { createSelfSelected, selfSelectedPart, showPreset } from './selfSelectedPart'
export { supportPart } from './supportPart'
export { isOpenAccount, leaveTransfer, transferISAPart, transferSIPPPart } from './transferParts'
