export { useBonusIO } from './useBonusIO'
