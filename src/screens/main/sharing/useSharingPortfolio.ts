import { useState } from 'react'
import type { SharingData } from '@/api'
import { getResponseError, PortfolioApi } from '@/api'
import { share } from '@/device'
import { useAppSelector, useIO, useLoadEnd, useOnFocus, useRefreshFetch } from '@/hooks'
import { NotificationService } from '@/services'
import { getPortfolio } from '@/store'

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

/** The outline is kept only while its screen is open. The link comes from the stored portfolio. */
export const useSharingPortfolio = (portfolioId: number) => {
  const { runIO } = useIO()
  const shareUrl = useAppSelector((state) => getPortfolio(state, portfolioId)?.share_url)
  const [outline, setOutline] = useState<SharingData>()

  const fetchOutline = async () => {
    const loaded = await runIO(() => PortfolioApi.getPortfolioSharingData(portfolioId), {
      showError: false,
      onFailure: (response) => NotificationService.showError(getResponseError(response)),
    })
    if (loaded.result) setOutline({ ...emptyOutline, ...loaded.result })
    return loaded
  }
  const { load, hasEnded } = useLoadEnd(fetchOutline)
  useOnFocus(load)
  const { isRefreshFetching, handleRefresh } = useRefreshFetch(load, `outline-${portfolioId}`)

  const handleChangeSharingData = (texts: OutlineTexts) => setOutline((held) => held && { ...held, ...texts })

  const handleShare = async () => {
    if (!shareUrl) return
    const outcome = await share({ link: shareUrl, title: outline?.title ?? 'Portfolio outline' })
    if (outcome === 'copied') NotificationService.showSuccess('Link copied')
    if (outcome === 'failed') NotificationService.showError('The link could not be shared')
  }

  return {
    sharingData: outline ?? emptyOutline,
    isLoaded: outline !== undefined,
    isLoading: !hasEnded,
    shareUrl,
    isRefreshFetching,
    handleRefresh,
    handleChangeSharingData,
    handleShare,
  }
}
