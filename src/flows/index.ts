export { runFlows } from './engine'
export { flows } from './flows'
