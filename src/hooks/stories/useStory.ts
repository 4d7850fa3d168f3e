import { loadDashboardStories } from '@/store'
import { useIO } from '../io/useIO'

export const useStory = () => {
  const { runLoad } = useIO()
  return { fetchClientDashboardStories: () => runLoad(loadDashboardStories, undefined) }
}
