import { useRef } from 'react'
import { links } from '@/device'
import { useAppDispatch, useAppSelector, useBankAccountOperationsIO } from '@/hooks'
import { AnalyticService, watchShownScreen } from '@/services'
import type { RootState } from '@/store'
import {
  getBankAccounts,
  getClient,
  isClientCompleted,
  isClientRegistering,
  NavigationActions,
} from '@/store'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import { useSinglePress } from '../../ui/useSinglePress'

const mostAccounts = 5

/** While the registration is being checked, one approved account is enough. */
const mayAddAccount = (state: RootState) => {
  const client = getClient(state)
  const accounts = getBankAccounts(state)
  if (!client?.state || isClientRegistering(client)) return false
  if (isClientCompleted(client) && accounts.some((account) => account.state === 'APPROVED')) return false
  return accounts.length < mostAccounts
}

export const useInstantBankTransfer = ({ portfolioId }: { portfolioId?: number }) => {
  const dispatch = useAppDispatch()
  const { isIO, setupBankIO } = useBankAccountOperationsIO()
  const canCreateBankAccount = useAppSelector(mayAddAccount)
  const aboutOpenBankingSheetRef = useRef<BottomSheetHandle>(null)

  // Shared by the card and the sheet's button, so that a press on both starts only one link.
  const setupBank = useSinglePress(async () => {
    AnalyticService.trackEvent('add_cash_link_another_account')
    const hasMovedOn = watchShownScreen()
    const { result } = await setupBankIO(links.createURL('true-layer/setup-bank', { portfolioId }))
    // The bank's page must not open over what the client has begun meanwhile.
    if (!result || hasMovedOn()) return
    const parameters = { portfolioId, authUri: result.auth_uri }
    dispatch(NavigationActions.setFlow({ flowName: 'money-truelayer-setup-bank', parameters }))
  })

  return {
    isIO,
    canCreateBankAccount,
    setupBank,
    aboutOpenBankingSheetRef,
    handleOpenBankingDetails: () => aboutOpenBankingSheetRef.current?.present(),
  }
}
