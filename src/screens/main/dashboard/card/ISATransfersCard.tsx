import { useAppSelector, useFeatureToggle } from '@/hooks'
import { getPortfolioISATransfersProgress } from '@/store'
import { useTheme } from '@/theme'
import { InfoLine } from './InfoLine'

export const ISATransfersCard = ({ portfolioId }: { portfolioId: number }) => {
  const { accentSurface25, accentTextDefault } = useTheme().theme.colors
  const isShown = useFeatureToggle('altus-progress-bar')
  const { length } = useAppSelector((state) => getPortfolioISATransfersProgress(state, portfolioId))
  if (!isShown || length === 0) return null
  const text = length === 1 ? 'ISA transfer in progress' : `${length} ISA transfers in progress`
  return <InfoLine text={text} color={accentTextDefault} borderColor={accentSurface25} />
}
