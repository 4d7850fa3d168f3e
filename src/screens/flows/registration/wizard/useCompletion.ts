import { useRef, useState } from 'react'
import {
  useAppDispatch,
  useClientIO,
  useFlowReport,
  useNotificationIO,
  usePortfolioIO,
  usePortfolioPropertiesIO,
} from '@/hooks'
import { waitForReload } from '@/services'
import { loadBankAccounts, PanelActions } from '@/store'

/** Hands the registration in, once. */
export const useCompletion = () => {
  const dispatch = useAppDispatch()
  const report = useFlowReport('RegistrationScreen')
  const { completeClientIO } = useClientIO()
  const { fetchPanelsIO } = useNotificationIO()
  const { fetchPortfoliosIO } = usePortfolioIO()
  const { fetchPortfoliosOnboardingProgressIO } = usePortfolioPropertiesIO()
  const isHandedIn = useRef(false)
  const [isCompleting, setIsCompleting] = useState(false)

  const complete = async () => {
    if (isHandedIn.current) return
    isHandedIn.current = true
    setIsCompleting(true)
    const { error } = await completeClientIO()
    if (!error) {
      // The bank account may be approved with the client.
      dispatch(loadBankAccounts())
      // The dashboard's notice that asks for the registration: the new notices may come late, and still hold it.
      const removeNotice = () => dispatch(PanelActions.removePanel({ code: 'setup-account' }))
      removeNotice()
      // Until the progress is here, the portfolios' pages still ask for it, too.
      const notices = fetchPanelsIO({ scope: 'CLIENT' }).then(removeNotice)
      await waitForReload(Promise.all([notices, fetchPortfoliosOnboardingProgressIO()]))
    }
    const hasMovedOn = !error && report('next')
    if (error) isHandedIn.current = false
    if (!hasMovedOn) setIsCompleting(false)
    const reload = fetchPortfoliosIO({ showError: !error })
    if (hasMovedOn) await reload
  }

  return { isCompleting, complete }
}
