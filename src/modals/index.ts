export { EnablingTwoFactorGroup } from './required/EnablingTwoFactorGroup'
