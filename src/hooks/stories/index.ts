export { useStory } from './useStory'
export { useStoryIO } from './useStoryIO'
