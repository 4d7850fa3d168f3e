export { useSavingsPlanIO } from './useSavingsPlanIO'
