export type { Plan } from './plan'
export { defaultTerm } from './plan'
export { useProjections } from './useProjections'
export { useRecommendationIO } from './useRecommendationIO'
