export { crash } from './crash'
export { deviceInfo } from './deviceInfo'
export { log } from './log'
