export { clearFlowReport } from './clearFlowReport'
export type { Answer, Flow, FlowTable, Journey } from './createFlow'
export { answerReport, answerStart, createFlow } from './createFlow'
export type { Offer } from './offers'
export { onOffer } from './offers'
export { runFlows } from './runFlows'
export type { Step } from './steps'
export {
  askPushPermission,
  back,
  complete,
  completeOn,
  completeWith,
  dispatch,
  end,
  giveUp,
  inOrder,
  offer,
  onceSettled,
  open,
  openAddress,
  openIn,
  portfolioAlone,
  push,
  pushIn,
  reportAs,
  resetTo,
  setParameters,
  showAboveDashboard,
  showAlone,
  start,
  stay,
  tabAlone,
} from './steps'
export { withPortfolio } from './withPortfolio'
