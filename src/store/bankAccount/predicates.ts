import type { ClientBankAccount } from '@/api'

/** The team can't verify the account before it has seen a statement. */
export const needsStatement = ({ state, bank_statement_filled }: ClientBankAccount) =>
  state === 'AWAITING_APPROVAL' && bank_statement_filled === false
