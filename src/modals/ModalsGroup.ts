import type { RouteGroup } from '@/services'
import { StoryScreen } from './story/StoryScreen'
import { ModalWebViewScreen } from './webPage/ModalWebViewScreen'

/** The screens that slide up over whatever a signed-in client sees. */
export const ModalsGroup = {
  StoryScreen: {
    getComponent: () => StoryScreen,
    options: { animation: 'slide_from_bottom', gestureEnabled: false },
  },
  ModalWebViewScreen: { getComponent: () => ModalWebViewScreen, options: { animation: 'slide_from_bottom' } },
} satisfies RouteGroup<'Root'>
