import { startInteraction } from '@/services'

let end = () => {}

/** Holds up work that can wait until a screen has slid in. */
export const transitionListeners = {
  transitionStart: () => {
    end()
    end = startInteraction()
  },
  transitionEnd: () => end(),
}
