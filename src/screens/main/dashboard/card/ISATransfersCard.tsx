import { useAppSelector, useFeatureToggle } from '@/hooks'
import { getPortfolioISATransfersProgress } from '@/store'
import { useTheme } from '@/theme'
import { getTransferProgress } from '../../portfolio/isaTransfer/transferProgress'
import { InfoLine } from './InfoLine'

export const ISATransfersCard = ({ portfolioId }: { portfolioId: number }) => {
  const { accentSurface25, accentTextDefault } = useTheme().theme.colors
  const isShown = useFeatureToggle('altus-progress-bar')
  const transfers = useAppSelector((state) => getPortfolioISATransfersProgress(state, portfolioId))
  // One that has arrived stays listed until the client dismisses it on the portfolio's page, one that has failed for good.
  const { length } = transfers
    .map(getTransferProgress)
    .filter((progress) => !progress?.isCompleted && !progress?.isError)
  if (!isShown || length === 0) return null
  const text = length === 1 ? 'ISA transfer in progress' : `${length} ISA transfers in progress`
  return <InfoLine text={text} color={accentTextDefault} borderColor={accentSurface25} />
}
