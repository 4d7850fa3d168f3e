export { getDashboardTour } from './dashboardTour'
export { useHint } from './useHint'
export { useHintIO } from './useHintIO'
