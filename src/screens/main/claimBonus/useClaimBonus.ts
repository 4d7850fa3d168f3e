import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { ApiError } from '@/api'
import { forgotten, getErrorMessageByCode } from '@/api'
import { useBonusIO, useClientIO, useNotificationIO, usePortfolioIO } from '@/hooks'
import { formatMoney, NotificationService, navigate } from '@/services'

const openDashboard = () => navigate('Main', 'DashboardScreen')

export const useClaimBonus = () => {
  const navigation = useNavigation()
  const { fetchNewBonusesIO, claimBonusIO } = useBonusIO()
  const { fetchPanelsIO } = useNotificationIO()
  const { fetchPortfoliosIO } = usePortfolioIO()
  const { fetchClientStatsIO } = useClientIO()
  const [state, setState] = useState<'NEW' | 'CLAIMING' | 'CLAIMED'>('NEW')
  const [amount, setAmount] = useState('')
  // Outside React's state: a press on the picture and one on the button may come in one tick.
  const box = useRef<'untouched' | 'open' | 'closedAgain'>('untouched')

  /** Leaves the screen and says why: because of the error, or because no bonus is left to claim. */
  const leave = (error?: ApiError) => {
    if (error === forgotten) return
    if (navigation.isFocused()) openDashboard()
    if (error) NotificationService.showError(getErrorMessageByCode(error.code))
    else NotificationService.showInfo("You've already claimed this bonus")
  }

  const check = useEffectEvent(async () => {
    const { result, error } = await fetchNewBonusesIO({ showError: false })
    // Ignored once the client has claimed: the list may be empty because of that very claim.
    if (box.current === 'untouched' && !result?.length) leave(error)
  })
  useEffect(() => {
    check()
  }, [])

  const handleClaim = async () => {
    if (box.current === 'open') return
    box.current = 'open'
    setState('CLAIMING')
    const { result, error } = await claimBonusIO()
    if (error?.meta?.isUnsettled) {
      box.current = 'closedAgain'
      return setState('NEW')
    }
    if (error) return leave(error)
    fetchPanelsIO({ scope: 'CLIENT' })
    fetchPortfoliosIO()
    fetchClientStatsIO()
    if (result?.isFoundClaimed) return leave()
    setAmount(formatMoney(result?.amount))
    setState('CLAIMED')
  }

  return {
    isNew: state === 'NEW',
    isClaiming: state === 'CLAIMING',
    isClaimed: state === 'CLAIMED',
    amount,
    handleClaim,
    handleContinue: openDashboard,
  }
}
