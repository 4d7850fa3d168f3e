export { SupportScreen } from './SupportScreen'
