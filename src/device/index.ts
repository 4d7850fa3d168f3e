export { crash } from './crash'
export { log } from './log'
export { deviceInfo } from './deviceInfo'
