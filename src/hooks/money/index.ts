export { useMoneyReload } from './useMoneyReload'
