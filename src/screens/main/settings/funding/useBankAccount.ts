import { useRef, useState } from 'react'
import type { ClientBankAccount } from '@/api'
import { useAppSelector, useAppStore, useBankAccountIO, useFeatureToggle } from '@/hooks'
import { watchShownScreen } from '@/services'
import type { BottomSheetHandle } from '@/sheets'
import { getNominatedAccount, needsStatement } from '@/store'
import { useLongRun, useSinglePress } from '@/ui'
import type { NominationLimit } from './getNominationLimit'
import { getNominationLimit } from './getNominationLimit'

export interface BankAccountProps {
  account: ClientBankAccount
  onUpload: () => void
}

export const useBankAccount = ({ account, onUpload }: BankAccountProps) => {
  const { getState } = useAppStore()
  const helperSheetRef = useRef<BottomSheetHandle>(null)
  const [isContextMenuVisible, setContextMenuVisible] = useState(false)
  // Read when the sheet opens: a quick answer would otherwise turn the closing sheet into a refusal.
  const [shownLimit, setShownLimit] = useState<NominationLimit>()
  const nominated = useAppSelector(getNominatedAccount)
  const isLimited = useFeatureToggle('limit-nominated-bank-change')
  const { isIO, setNominatedBankAccountIO } = useBankAccountIO()
  const isNominating = useLongRun(isIO)
  const isCandidate = account.state === 'APPROVED' && !account.is_nominated

  const hideContextMenu = () => setContextMenuVisible(false)
  const handleClose = () => helperSheetRef.current?.dismiss()

  const askToNominate = () => {
    setShownLimit(getNominationLimit(getNominatedAccount(getState())))
    helperSheetRef.current?.present()
  }

  const handleNominateBankAccount = async () => {
    const hasMovedOn = watchShownScreen()
    if (isLimited) handleClose()
    const { error } = await setNominatedBankAccountIO(account.id)
    // Another account has got there first: the sheet says what that means for this one.
    if (error?.code === 'earlier_change' && !hasMovedOn()) askToNominate()
  }

  const nominateOnce = useSinglePress(handleNominateBankAccount)
  const nominateFromMenu = () => {
    hideContextMenu()
    nominateOnce()
  }

  const pressToNominate = isCandidate && isLimited ? askToNominate : undefined
  return {
    helperSheetRef,
    shownLimit,
    isPressedCard: isLimited && !account.is_nominated && !getNominationLimit(nominated),
    contextMenu: [{ title: 'Nominate for withdrawals', visible: true, onPress: nominateFromMenu }],
    isContextMenuVisible,
    hideContextMenu,
    /** Both are absent where nothing would happen: the card is no button then. */
    handlePress: needsStatement(account) ? onUpload : pressToNominate,
    /** The sheet or menu that was pressed has closed by then. */
    isNominating,
    handleLongPress: isCandidate && !isLimited ? () => setContextMenuVisible(true) : undefined,
    handleClose,
    handleNominateBankAccount,
  }
}
