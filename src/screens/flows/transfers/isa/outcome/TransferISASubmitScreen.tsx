/*
 * Confirms a submitted ISA transfer and reports 'next' when the client continues. If the
 * platform's answer was lost and the provider may want a signature, it also explains this and
 * offers to contact support.
 */
import { Outcome } from '@/components'
import { useAppSelector, useFlowReport } from '@/hooks'
import { useBrimvaleLinks } from '@/sheets'
import { getISAProviders, getParameters } from '@/store'
import { Typography } from '@/theme'
import { Button, Footer, Layout } from '@/ui'
import { getSignatureText, lostFormText } from './signingForm'

export const TransferISASubmitScreen = () => {
  const report = useFlowReport('TransferISASubmitScreen')
  const { transferISA } = useAppSelector(getParameters)
  const providers = useAppSelector(getISAProviders)
  const { handleHelpCentreRequestAsync } = useBrimvaleLinks()
  // Needs both: a lost answer for a provider with no known signature type shows nothing more. For
  // a provider of type 'WET', a lost answer makes this true, while an answer that arrived makes it
  // false.
  const isFormLost = Boolean(transferISA?.isAnswerLost && getSignatureText(transferISA, providers))
  return (
    <Layout safeTop>
      <Outcome
        icon="success"
        title="ISA Transfer Submitted"
        text="Unless we need anything further from you, your ISA transfer should be completed within 30 days but we'll try and process this quicker for you with your existing ISA provider."
      >
        {isFormLost && (
          <>
            <Typography align="center" weight="semibold">
              {lostFormText}
            </Typography>
            <Button title="Contact us" type="outline" block onPress={handleHelpCentreRequestAsync} />
          </>
        )}
      </Outcome>
      <Footer type="paper">
        <Button title="Continue" block onPress={() => report('next')} />
      </Footer>
    </Layout>
  )
}
