// Every journey of the app, one a line. The engine finds them here.

export { createOrderFlow } from './portfolio/createOrderFlow'
export { editDIYWeightsFlow } from './portfolio/editDIYWeightsFlow'
export { rebalancingFlow } from './portfolio/rebalancingFlow'
export { showOrderFlow } from './portfolio/showOrderFlow'
