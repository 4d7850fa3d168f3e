/*
 * Shows the final step of an ISA transfer, with a button that opens the form to sign. The header
 * with its Cancel appears once an attempt to open the form has failed, as
 * `useTransferISASignature` reports through `hasFailed`.
 */
import { Header, Outcome } from '@/components'
import { Button, Footer, Layout } from '@/ui'
import { useTransferISASignature } from './useTransferISASignature'

/** Hands the client over to the old provider's own form. */
export const TransferISASignatureScreen = () => {
  const { text, hasFailed, handleContinue, handleCancel } = useTransferISASignature()
  return (
    <Layout safeTop>
      {hasFailed && <Header safeTop={false} rightPartText="Cancel" onRightPartClick={handleCancel} />}
      <Outcome title="Final Step Required" text={text} />
      <Footer type="paper">
        <Button title="Go to final step" block onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
