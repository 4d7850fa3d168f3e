import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useWatch } from 'react-hook-form'
import type { Decimal } from '@/api'
import type { AmountForm } from '@/fields'
import { finishAmount, useAmountForm } from '@/fields'
import { useAppSelector, useNotificationIO, useTransaction } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { compare, goBack, isZero, navigate, waitForReload } from '@/services'
import { getDictionaryValue, getISAAllowance, getPortfolio, isManaged } from '@/store'
import type { Move } from './moveRules'
import { getNotices, getSumToMove, isContributionToPension } from './moveRules'
import { useCounterpart } from './useCounterpart'

export const useMoveCash = (params: EntitiesRoutes['MoveCashPortfolioScreen']) => {
  const { currentPortfolioId, action } = params
  const isFocused = useIsFocused()
  const { moveCashBetweenPortfolios } = useTransaction()
  const { fetchPanelsIO } = useNotificationIO()
  const { control, handleSubmit, clearAmount } = useAmountForm()
  const typed = finishAmount(useWatch({ control, name: 'amount' }))
  const [phase, setPhase] = useState<'open' | 'sending' | 'moved'>('open')
  // While the warning about pensions shows: the sum as the form stood for it, whatever is loaded meanwhile.
  const [pensionSum, setPensionSum] = useState<Decimal>()
  const [agreement, setAgreement] = useState<'open' | 'given' | 'missing'>('open')

  const { counterpartId, isFixed, openChooser, chooser } = useCounterpart(params, () => {
    clearAmount()
    setAgreement('open')
  })
  const isMoveCashIn = action === 'move_in'
  const current = useAppSelector((state) => getPortfolio(state, currentPortfolioId))
  const other = useAppSelector((state) =>
    counterpartId === undefined ? null : getPortfolio(state, counterpartId),
  )
  const minInitialDeposit = useAppSelector((state) => getDictionaryValue(state, 'initial_deposit_min'))
  const remainingISAAllowance = useAppSelector(getISAAllowance)?.remaining_allowance
  const [from, to] = isMoveCashIn ? [other, current] : [current, other]
  const move: Move = { from, to, minInitialDeposit, remainingISAAllowance }

  // Whoever is on another screen by then stays there.
  useEffect(() => {
    if (phase === 'moved' && isFocused)
      navigate('Entities', 'PortfolioScreen', { portfolioId: currentPortfolioId })
  }, [phase, isFocused, currentPortfolioId])

  const send = async (amount: Decimal) => {
    if (!from || !to) return
    setPhase('sending')
    const { success } = await moveCashBetweenPortfolios({
      portfolioIdFrom: from.id,
      portfolioIdTo: to.id,
      amount,
    })
    // A failure's toast would take the place of the one that says that the cash has moved.
    if (success && isManaged(to)) await waitForReload(fetchPanelsIO({}, { showError: false }))
    setPhase(success ? 'moved' : 'open')
  }

  const submitForm = (form: AmountForm) => {
    const amount = getSumToMove(move, finishAmount(form.amount))
    return isContributionToPension(move) ? setPensionSum(amount) : send(amount)
  }

  const handleContinue = () => {
    if (pensionSum === undefined) return handleSubmit(submitForm)()
    return agreement === 'given' ? send(pensionSum) : setAgreement('missing')
  }

  const sum = pensionSum ?? getSumToMove(move, typed)
  const isIO = phase !== 'open'
  return {
    isIO,
    isMoveCashIn,
    move,
    control,
    notices: getNotices(move, typed),
    /** Given when more will leave than the client has typed. */
    wholeBalance: phase === 'open' && !isZero(typed) && compare(sum, typed) > 0 ? sum : undefined,
    chooser,
    chooseCounterpart: isFixed ? undefined : () => isIO || openChooser(),
    isVisibleSIPPTransferConfirmation: pensionSum !== undefined,
    confirmation: {
      value: agreement === 'given',
      isError: agreement === 'missing',
      onValueChange: (isTicked: boolean) => setAgreement(isTicked ? 'given' : 'open'),
    },
    handleContinue,
    handleBack: () => (pensionSum === undefined ? goBack() : setPensionSum(undefined)),
  }
}

export type MovingCash = ReturnType<typeof useMoveCash>
