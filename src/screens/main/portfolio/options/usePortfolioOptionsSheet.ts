/*
 * Builds the two groups of portfolio options and handles their presses. Most actions come from
 * other hooks; what is decided here is which options are visible or disabled and in what order
 * they stand. A press goes through handlePress, which closes the sheet, tracks the press and
 * passes the action to runOption. Options marked staysOpen leave the sheet up and see to its
 * closing themselves.
 */
import type { RefObject } from 'react'
import { useRef } from 'react'
import type { Portfolio } from '@/api'
import type { OptionButton } from '@/hooks'
import { useAppDispatch, useEditWeights, useFundingButtons } from '@/hooks'
import { compare, navigate, openTransactions, trackPageClick } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { hasPreset, isDIY, whenKnown } from '@/store'
import { useHoldingsCheck } from '../diy/useHoldingsCheck'
import { useStartOrder } from '../diy/useStartOrder'
import { useTransferButtons } from '../useTransferButtons'
import { useDeletePortfolio } from './useDeletePortfolio'
import { useRebalancing } from './useRebalancing'

export const usePortfolioOptionsSheet = (
  portfolio: Portfolio,
  portfolioOptionsSheetRef: RefObject<BottomSheetHandle | null>,
  runOption: (choose: () => unknown) => unknown,
) => {
  const dispatch = useAppDispatch()
  const changePortfolioTitleSheetRef = useRef<BottomSheetHandle>(null)
  const portfolioCashSheetRef = useRef<BottomSheetHandle>(null)
  const closeOptions = () => portfolioOptionsSheetRef.current?.dismiss()

  const checkHoldings = useHoldingsCheck(portfolio)
  const startOrder = useStartOrder(portfolio)
  const editWeights = useEditWeights({ portfolioId: portfolio.id })
  const { handlePortfolioRebalance } = useRebalancing({ portfolioId: portfolio.id })
  // Runs once the client has confirmed. Only then does the sheet close, and the deletion goes
  // through runOption a second time, since the first run merely asked the question.
  const deletePortfolio = useDeletePortfolio(portfolio, (remove) => {
    closeOptions()
    runOption(remove)
  })
  const { addCash, autoInvest, savingsPlanOption, withdrawCash, moveCashIn, moveCashOut } =
    useFundingButtons(portfolio)
  const transferButtons = useTransferButtons(portfolio, 'PortfolioOptionsSheet')

  // The sheet begins with the title, which may be the preset's.
  const rename = () =>
    dispatch(
      whenKnown(hasPreset(portfolio) ? ['presets'] : [], () =>
        changePortfolioTitleSheetRef.current?.present(),
      ),
    )

  const isOwn = isDIY(portfolio)
  // A balance of zero or below counts as empty and disables rebalancing and selling; 0.01 is
  // enough to enable both.
  const isEmpty = compare(portfolio.current_balance, 0) <= 0

  const fundingButtons: OptionButton[] = [
    {
      title: 'Cash balance breakdown',
      visible: isOwn,
      // handlePress has already dismissed the options by the time this sheet is presented.
      onPress: () => portfolioCashSheetRef.current?.present(),
    },
    autoInvest,
    savingsPlanOption,
    addCash,
    withdrawCash,
    moveCashIn,
    moveCashOut,
  ]

  const portfolioButtons: OptionButton[] = [
    {
      title: 'Analytics',
      icon: 'pieChart',
      visible: true,
      onPress: () => navigate('Entities', 'PortfolioAnalyticsScreen', { portfolioId: portfolio.id }),
    },
    { title: 'Transactions', visible: true, onPress: () => openTransactions({ portfolioId: portfolio.id }) },
    { title: 'Edit portfolio', visible: isOwn, onPress: editWeights },
    {
      title: 'Rebalance portfolio holdings',
      visible: isOwn,
      disabled: isEmpty,
      // A falsy answer from the check ends the press here, and no rebalancing is started.
      onPress: async () => (await checkHoldings()) && handlePortfolioRebalance(),
    },
    { title: 'Sell portfolio', visible: isOwn, disabled: isEmpty, onPress: () => startOrder('SELL') },
    ...transferButtons,
    {
      title: 'Rename portfolio',
      visible: true,
      onPress: rename,
    },
    {
      title: 'Delete portfolio',
      visible: portfolio.is_deletable,
      staysOpen: true,
      onPress: deletePortfolio,
    },
    {
      title: 'Share portfolio outline',
      visible: isOwn,
      enabled: Boolean(portfolio.share_url),
      // Visible for every DIY portfolio, but enabled only when the portfolio has a share_url.
      onPress: () => navigate('Entities', 'SharingPortfolioScreen', { portfolioId: portfolio.id }),
    },
  ]

  // The sheet is dismissed before the action starts, so whatever the action opens doesn't compete
  // with it. The title doubles as the tracked name, so rewording an option also changes what is
  // tracked.
  const handlePress = ({ title, staysOpen, isUntracked, onPress }: OptionButton) => {
    if (!staysOpen) closeOptions()
    if (!isUntracked) trackPageClick(portfolio, title)
    runOption(onPress)
  }

  return {
    fundingButtons,
    portfolioButtons,
    handlePress,
    changePortfolioTitleSheetRef,
    portfolioCashSheetRef,
  }
}
