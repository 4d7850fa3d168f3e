export { RequiredScreen } from './required/RequiredScreen'
