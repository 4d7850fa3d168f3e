import { useRef, useState } from 'react'
import { useClientIO, useFlowReport, useNotificationIO, usePortfolioIO } from '@/hooks'
import { waitForReload } from '@/services'

/** Hands the registration in, once. */
export const useCompletion = () => {
  const report = useFlowReport('RegistrationScreen')
  const { completeClientIO } = useClientIO()
  const { fetchPanelsIO } = useNotificationIO()
  const { fetchPortfoliosIO } = usePortfolioIO()
  const isHandedIn = useRef(false)
  const [isCompleting, setIsCompleting] = useState(false)

  const complete = async () => {
    if (isHandedIn.current) return
    isHandedIn.current = true
    setIsCompleting(true)
    const { error } = await completeClientIO()
    if (!error) await waitForReload(fetchPanelsIO({ scope: 'CLIENT' }))
    const hasMovedOn = !error && report('next')
    if (error) isHandedIn.current = false
    if (!hasMovedOn) setIsCompleting(false)
    const reload = fetchPortfoliosIO({ showError: !error })
    if (hasMovedOn) await reload
  }

  return { isCompleting, complete }
}
