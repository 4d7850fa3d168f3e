import type { StoryFilter, StoryScope } from '@/store'

declare module '../routes' {
  interface RootScreens {
    /** Opens at that story, and goes on through the others of the scope that fit the query. */
    StoryScreen: { storyId: number; scope: StoryScope; query: StoryFilter }
    ModalWebViewScreen: { url: string }
  }
}
