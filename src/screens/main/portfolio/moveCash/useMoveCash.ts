/*
 * Drives a transfer of cash between the current portfolio and a chosen counterpart. The typed
 * amount goes through getSumToMove, which gives the sum that will really leave, and that sum is
 * worked out anew on each render. A contribution to a pension first opens a warning, and only an
 * agreed sum goes on to send; other moves are sent straight from the form. While phase isn't
 * 'open' the hook reports isIO, and a successful transfer leads to the portfolio's page.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useWatch } from 'react-hook-form'
import type { Decimal } from '@/api'
import { useScene } from '@/device'
import type { AmountForm } from '@/fields'
import { finishAmount, useAmountForm } from '@/fields'
import { useAppSelector, useBackBlocker, useTransaction } from '@/hooks'
import type { EntitiesRoutes } from '@/services'
import { compare, goBack, isZero, navigate } from '@/services'
import { getDictionaryValue, getISAAllowance, getPortfolio } from '@/store'
import type { Move } from './moveRules'
import { getAmountError, getNotices, getSumToMove, isContributionToPension } from './moveRules'
import { useCounterpart } from './useCounterpart'

export const useMoveCash = (params: EntitiesRoutes['MoveCashPortfolioScreen']) => {
  const { currentPortfolioId, action } = params
  const isFocused = useIsFocused()
  const { moveCashBetweenPortfolios } = useTransaction()
  const { control, handleSubmit, clearAmount, checkAmount } = useAmountForm()
  const typed = finishAmount(useWatch({ control, name: 'amount' }))
  const [phase, setPhase] = useState<'open' | 'sending' | 'moved'>('open')
  // While the warning about pensions shows: the most that the client has agreed to.
  const [pensionSum, setPensionSum] = useState<Decimal>()
  const [agreement, setAgreement] = useState<'open' | 'given' | 'missing'>('open')

  // When this callback runs, the amount is emptied and the agreement withdrawn, so that neither
  // carries over to another pair of portfolios.
  const { counterpartId, isFixed, openChooser, chooser } = useCounterpart(params, () => {
    clearAmount()
    setAgreement('open')
  })
  const isMoveCashIn = action === 'move_in'
  const current = useAppSelector((state) => getPortfolio(state, currentPortfolioId))
  // Null stands for a counterpart that isn't chosen yet; send does nothing as long as either side
  // is missing.
  const other = useAppSelector((state) =>
    counterpartId === undefined ? null : getPortfolio(state, counterpartId),
  )
  const minInitialDeposit = useAppSelector((state) => getDictionaryValue(state, 'initial_deposit_min'))
  const remainingISAAllowance = useAppSelector(getISAAllowance)?.remaining_allowance
  const [from, to] = isMoveCashIn ? [other, current] : [current, other]
  const move: Move = { from, to, minInitialDeposit, remainingISAAllowance }
  const sum = getSumToMove(move, typed)
  const isWarning = pensionSum !== undefined
  // A whole balance moves with the prices: for more than was agreed to, the box is to be ticked anew.
  const isAgreed = agreement === 'given' && isWarning && compare(sum, pensionSum) <= 0

  // Whoever is on another screen by then stays there.
  useEffect(() => {
    // Success is kept as a phase instead of navigating right after the request, so the step also
    // works when the screen regains focus later.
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
    // A failure only reopens the phase. The form and a warning that is showing stay as they were,
    // so the client can try again.
    setPhase(success ? 'moved' : 'open')
  }

  // Works from the submitted form value. For a pension nothing is sent here: storing the amount is
  // what makes isWarning true.
  const submitForm = (form: AmountForm) => {
    const amount = getSumToMove(move, finishAmount(form.amount))
    return isContributionToPension(move) ? setPensionSum(amount) : send(amount)
  }

  const closeWarning = () => setPensionSum(undefined)
  useScene(isWarning)
  useBackBlocker(isWarning, closeWarning)

  const submitWarning = () => {
    // The amount is checked again because balances can change while the warning shows. Only a sum
    // that still passes is sent, or marks the missing agreement.
    if (!getAmountError(move, sum)) return isAgreed ? send(sum) : setAgreement('missing')
    // There is less by now than the client has typed, which only the form can change.
    closeWarning()
    return checkAmount()
  }

  const isIO = phase !== 'open'
  // Before the warning only a higher sum is told: 100 typed and 120 to move gives 120. During the
  // warning a lower one is told as well.
  const difference = compare(sum, typed)
  // The form itself refuses a sum that is too high.
  const isOtherSum = !isZero(typed) && (isWarning ? difference !== 0 : difference > 0)
  return {
    isIO,
    isMoveCashIn,
    move,
    control,
    notices: getNotices(move, typed),
    /** Given when another sum will leave than the client has typed. */
    wholeBalance: !isIO && isOtherSum ? sum : undefined,
    chooser,
    chooseCounterpart: isFixed ? undefined : () => isIO || openChooser(),
    isVisibleSIPPTransferConfirmation: isWarning,
    confirmation: {
      value: isAgreed,
      isError: agreement === 'missing',
      // Ticking makes the sum of this moment the new limit, which is how a client agrees anew
      // after the balance has risen.
      onValueChange: (isTicked: boolean) => {
        setPensionSum(sum)
        setAgreement(isTicked ? 'given' : 'open')
      },
    },
    handleContinue: () => (isWarning ? submitWarning() : handleSubmit(submitForm)()),
    handleBack: () => (isWarning ? closeWarning() : goBack()),
  }
}

export type MovingCash = ReturnType<typeof useMoveCash>
