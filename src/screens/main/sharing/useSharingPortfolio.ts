import type { SharingData } from '@/api'
import { share } from '@/device'
import { useAppDispatch, useAppSelector, useIO, useKnownPage } from '@/hooks'
import { NotificationService } from '@/services'
import { getOutlineKey, getPortfolio, getPortfolioOutline, loadOutline, PortfolioActions } from '@/store'

export interface OutlineTexts {
  title: string
  description: string
}

const emptyOutline: SharingData = {
  title: '',
  description: '',
  referral_url: '',
  securities: [],
  regions: [],
  sectors: [],
  equities: [],
  equity_types: { STOCK: '0', BOND: '0', ALTERNATIVE: '0' },
}

/** The link comes from the stored portfolio. */
export const useSharingPortfolio = (portfolioId: number) => {
  const { runLoad } = useIO()
  const dispatch = useAppDispatch()
  const shareUrl = useAppSelector((state) => getPortfolio(state, portfolioId)?.share_url)
  const outline = useAppSelector((state) => getPortfolioOutline(state, portfolioId))
  const page = useKnownPage({
    needs: ['outline'],
    of: { portfolioId },
    load: (how) => runLoad(loadOutline, { portfolioId }, how),
    key: getOutlineKey(portfolioId),
    isNeverFresh: true,
  })

  const handleChangeSharingData = (texts: OutlineTexts) => {
    if (outline) dispatch(PortfolioActions.setOutline({ portfolioId, outline: { ...outline, ...texts } }))
  }

  const handleShare = async () => {
    if (!shareUrl) return
    const outcome = await share({ link: shareUrl, title: outline?.title ?? 'Portfolio outline' })
    if (outcome === 'copied') NotificationService.showSuccess('Link copied')
    if (outcome === 'failed') NotificationService.showError('The link could not be shared')
  }

  return {
    ...page,
    sharingData: { ...emptyOutline, ...outline },
    shareUrl,
    handleChangeSharingData,
    handleShare,
  }
}
