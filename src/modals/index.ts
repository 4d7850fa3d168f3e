export { ModalsGroup } from './ModalsGroup'
export { EnablingTwoFactorGroup } from './required/EnablingTwoFactorGroup'
