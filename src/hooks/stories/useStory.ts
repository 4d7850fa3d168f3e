import { useAppStore } from '../io/useAppStore'
import { getStoryGroups } from './storyGroups'
import { useStoryIO } from './useStoryIO'

export const useStory = () => {
  const appStore = useAppStore()
  const { fetchDashboardStoriesIO } = useStoryIO()
  return {
    fetchClientDashboardStories: () =>
      fetchDashboardStoriesIO({ groups: getStoryGroups(appStore.getState()) }),
  }
}
