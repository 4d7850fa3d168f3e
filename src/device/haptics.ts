import * as Haptics from 'expo-haptics'

const ignore = () => {}

export const haptics = {
  /** The light tap of a key. */
  tap: () => {
    Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light).catch(ignore)
  },
  /** The tick of a changed choice. */
  select: () => {
    Haptics.selectionAsync().catch(ignore)
  },
}
