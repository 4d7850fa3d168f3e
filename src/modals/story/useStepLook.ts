import { useFeatureToggle } from '@/hooks'
import type { StoryStep } from '@/store'
import { useTheme } from '@/theme'

/** The two looks of a step: white text on a picture that fills the screen, or a plain page. */
export const useStepLook = ({ image, backgroundImage, bottomImage }: StoryStep = {}) => {
  const isFullScreen = useFeatureToggle('fullscreen-stories')
  const { colors } = useTheme().theme
  if (isFullScreen)
    return {
      isFullScreen,
      background: colors.backgroundBlue,
      backgroundImage,
      picture: bottomImage,
      text: colors.contentOnColorWhite,
      close: colors.contentOnColorWhite,
      bars: { track: colors.contentOnColorMinor, fill: colors.contentOnColorWhite },
      button: 'secondary' as const,
    }
  return {
    isFullScreen,
    background: colors.background,
    picture: image,
    text: colors.contentOnBackground,
    close: colors.contentOnBackgroundMinor,
    bars: { track: colors.primarySurface25, fill: colors.primary },
    button: 'primary' as const,
  }
}
