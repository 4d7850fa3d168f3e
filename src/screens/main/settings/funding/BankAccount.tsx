/*
 * Draws one bank account as a pressable card, with a context menu and a sheet that are two ways to
 * nominate it for withdrawals. useBankAccount decides which applies: with the limit toggle on, a
 * press opens the sheet, and with it off, a long press opens the menu. An account that needs a
 * statement sends a press to onUpload instead.
 */
import type { ClientBankAccount } from '@/api'
import { BankAccountCard, BankAccountStatus, ContextMenuModal } from '@/components'
import { HelperSheet } from '@/sheets'
import { needsStatement } from '@/store'
import { Typography } from '@/theme'
import { faded, PressableScale } from '@/ui'
import { Nomination } from './Nomination'
import type { BankAccountProps } from './useBankAccount'
import { useBankAccount } from './useBankAccount'

/**
 * The menu's copy leaves isRaised out and so passes hidden as true, while the card in the list
 * passes it according to isPressedCard.
 */
const AccountCard = ({ account, isRaised = false }: { account: ClientBankAccount; isRaised?: boolean }) => (
  <BankAccountCard account={account} hidden={!isRaised}>
    {account.state === 'AWAITING_APPROVAL' && <BankAccountStatus status="awaiting" />}
    {needsStatement(account) && <BankAccountStatus status="needsStatement" />}
    {account.is_nominated && (
      <Typography size={14} lineHeight="small">
        {'Nominated account for withdrawals\nfrom Brimvale'}
      </Typography>
    )}
  </BankAccountCard>
)

/** One of the client's accounts, which can be verified or chosen for withdrawals. */
export const BankAccount = ({ account, onUpload }: BankAccountProps) => {
  const {
    helperSheetRef,
    shownLimit,
    isPressedCard,
    isNominating,
    contextMenu,
    isContextMenuVisible,
    hideContextMenu,
    handlePress,
    handleLongPress,
    handleClose,
    handleNominateBankAccount,
  } = useBankAccount({ account, onUpload })
  // The sheet's title and body both follow shownLimit, so they must be given the same value.
  // Undefined asks for confirmation, while { daysFromNomination: 12 } refuses in both places.
  return (
    <>
      <PressableScale
        onPress={handlePress}
        onLongPress={handleLongPress}
        style={isNominating && faded}
        testID={`linked-account-${account.id}`}
      >
        <AccountCard account={account} isRaised={isPressedCard} />
      </PressableScale>
      <ContextMenuModal visible={isContextMenuVisible} menuItems={contextMenu} onCancel={hideContextMenu}>
        <AccountCard account={account} />
      </ContextMenuModal>
      <HelperSheet
        ref={helperSheetRef}
        title={
          shownLimit
            ? 'Sorry, you can’t change nominated bank account yet'
            : 'Confirm the change of nominated account'
        }
        content={() => (
          <Nomination
            account={account}
            limit={shownLimit}
            onConfirm={handleNominateBankAccount}
            onClose={handleClose}
          />
        )}
      />
    </>
  )
}
