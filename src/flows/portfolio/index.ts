export { createOrderFlow } from './createOrderFlow'
export { editDIYWeightsFlow } from './editDIYWeightsFlow'
export { rebalancingFlow } from './rebalancingFlow'
export { showOrderFlow } from './showOrderFlow'
