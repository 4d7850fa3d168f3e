import { startInteraction } from '@/services'

let end = () => {}

/** Work that can wait lets a screen slide in first. */
export const transitionListeners = {
  transitionStart: () => {
    end()
    end = startInteraction()
  },
  transitionEnd: () => end(),
}
