import type { Flow } from './engine'
import { createOrderFlow, editDIYWeightsFlow, rebalancingFlow, showOrderFlow } from './portfolio'

/** Every journey of the app. */
export const flows: Flow[] = [createOrderFlow, editDIYWeightsFlow, rebalancingFlow, showOrderFlow]
