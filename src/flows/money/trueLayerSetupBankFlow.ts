import type { Journey } from '../engine/createFlow'
import { createFlow } from '../engine/createFlow'
import { completeOn, end, inOrder, open, openAddress } from '../engine/steps'

const finish = ({ parameters: { portfolioId } }: Journey) =>
  portfolioId === undefined
    ? completeOn('Entities', 'FundingScreen')
    : completeOn('Entities', 'TransferTypeScreen', { portfolioId })

/** Links a bank, and collects the statements of accounts that can't be verified without one. */
export const trueLayerSetupBankFlow = createFlow({
  name: 'money-truelayer-setup-bank',
  startsMidway: true,
  start: ({ event, parameters: { accountId, authUri = '' } }) =>
    event === 'details'
      ? open('UploadBankStatementScreen', { accountId })
      : // The client may never come back from the bank's page, and must be able to try again.
        inOrder(openAddress(authUri), end),
  screens: {
    CheckNewBankStatusScreen: { details: open('UploadBankStatementScreen', {}), other: finish },
    UploadBankStatementScreen: { details: open('CheckBankStatementScreen'), other: finish },
    CheckBankStatementScreen: finish,
  },
})
