// Every journey of the app, one a line. The engine finds them here.

export { twoFactorLoginFlow } from './auth/twoFactorLoginFlow'
export { afterLoginFlow } from './client/afterLoginFlow'
export { newClientFlow } from './client/newClientFlow'
export { withdrawFundsFlow } from './money/withdrawFundsFlow'
export { autoInvestFlow } from './portfolio/autoInvestFlow'
export { createOrderFlow } from './portfolio/createOrderFlow'
export { editDIYWeightsFlow } from './portfolio/editDIYWeightsFlow'
export { rebalancingFlow } from './portfolio/rebalancingFlow'
export { showOrderFlow } from './portfolio/showOrderFlow'
