import { useTheme } from '@/theme'

/** By the label of the class. */
export const useAssetClassColors = (): Record<string, string> => {
  const { violet, blue, statusWarning, contentOnBackgroundAdditional } = useTheme().theme.colors
  return { Equities: violet, Bonds: blue, Alternatives: statusWarning, Cash: contentOnBackgroundAdditional }
}
