/*
 * Works out which accounts need a statement and walks through them page by page. Submit and skip
 * share `moveOn`, which goes to the next page or, on the last, waits for a reload and reports to
 * the flow.
 */
import { useRef, useState } from 'react'
import { useAppSelector, useBackBlocker, useBankAccount, useFlowReport } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { waitForReload } from '@/services'
import { getBankAccounts, needsStatement } from '@/store'
import { usePager, useSinglePress } from '@/ui'

export const useUploadBankStatements = ({ accountId }: TunnelsRoutes['UploadBankStatementScreen']) => {
  const report = useFlowReport('UploadBankStatementScreen')
  const { reloadBankAccounts } = useBankAccount()
  const accounts = useAppSelector(getBankAccounts)
  const hasSubmitted = useRef(false)

  // A reload may add pages but takes none away: an account that has got its statement keeps its own.
  const due = accountId === undefined ? accounts.filter(needsStatement).map(({ id }) => id) : [accountId]
  const [steps, setSteps] = useState(due)
  const added = due.filter((id) => !steps.includes(id))
  // Setting state during render makes React render again at once. The added ids are then in
  // `steps`, so this doesn't loop.
  if (added.length > 0) setSteps([...steps, ...added])
  const { paging, isFirst, isLast, goNext, goBack } = usePager(steps)
  useBackBlocker(!isFirst, goBack)

  const moveOn = useSinglePress(async () => {
    if (!isLast) return goNext()
    await waitForReload(reloadBankAccounts())
    // 'details' needs a statement sent for the whole list; a single given account, or skipping
    // every page, leads to 'next'.
    report(accountId === undefined && hasSubmitted.current ? 'details' : 'next')
  })

  // With `steps` [4, 9], id 9 gets "(2 of 2)"; a single page has no count.
  const getPage = (id: number) => ({
    account: accounts.find((account) => account.id === id) ?? null,
    title: `We need help verifying your bank account details${
      steps.length > 1 ? ` (${steps.indexOf(id) + 1} of ${steps.length})` : ''
    }`,
  })

  const handleSubmit = () => {
    // Set before `moveOn`, which reads it on the last page.
    hasSubmitted.current = true
    return moveOn()
  }

  return { paging, isFirst, getPage, handleBack: goBack, handleSkip: moveOn, handleSubmit }
}
