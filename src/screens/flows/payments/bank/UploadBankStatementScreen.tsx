/*
 * Pages through upload forms, one for each account id that the hook puts in `paging`. Skip and a
 * submitted form both move on through the same hook.
 */
import { Header, UploadBankStatementForm } from '@/components'
import type { ScreenProps } from '@/services'
import { Layout, Pager } from '@/ui'
import { useUploadBankStatements } from './useUploadBankStatements'

/** One page for each account that can't be verified without a statement. */
export const UploadBankStatementScreen = ({ route }: ScreenProps<'UploadBankStatementScreen'>) => {
  // On the first page there is nothing to go back to, so the back button is hidden.
  const { paging, isFirst, getPage, handleBack, handleSkip, handleSubmit } = useUploadBankStatements(
    route.params,
  )
  return (
    <Layout>
      <Header
        title="Set up Open Banking"
        hasBackButton={!isFirst}
        onLeftPartClick={handleBack}
        rightPartText="Skip"
        onRightPartClick={handleSkip}
      />
      <Pager
        {...paging}
        swipeable
        renderPage={(id) => <UploadBankStatementForm {...getPage(id)} onSubmit={handleSubmit} />}
      />
    </Layout>
  )
}
