/*
 * Hands screens a function that runs loadDashboardStories through runLoad, with optional Load
 * settings.
 */
import { loadDashboardStories } from '@/store'
import type { Load } from '../io/useIO'
import { useIO } from '../io/useIO'

export const useStory = () => {
  const { runLoad } = useIO()
  return { fetchClientDashboardStories: (load?: Load) => runLoad(loadDashboardStories, undefined, load) }
}
