/*
 * Shows how the linking of a bank goes: waiting, done or failed. The hook does the checking and
 * gives an outcome, which picks the message, the buttons and the safe areas. Without an outcome
 * there is no footer, so the client can't go on from here yet.
 */
import { Header, Outcome } from '@/components'
import type { ScreenProps } from '@/services'
import { Button, Footer, Layout } from '@/ui'
import { useCheckNewBankStatus } from './useCheckNewBankStatus'

type Props = ScreenProps<'CheckNewBankStatusScreen'>

/**
 * 'ERROR' covers more than a refusal by the bank: the hook also ends in it when its retries fail.
 */
const getMessage = (outcome: 'SUCCESS' | 'ERROR' | undefined, isFromPortfolio: boolean) => {
  if (outcome === 'SUCCESS')
    return {
      icon: 'success',
      title: 'Instant bank transfer is now available',
      text: `Open Banking is set up.${isFromPortfolio ? ' Please fund your Brimvale portfolio.' : ''}`,
    } as const
  if (outcome === 'ERROR')
    return {
      icon: 'warning',
      title: 'Cancelled',
      text: 'Open Banking has not been set up. Please try again or make a manual bank transfer to fund your portfolio.',
    } as const
  return {
    isWaiting: true,
    title: 'Please wait',
    text: "We're working on setting up your instant bank transfer.",
  }
}

// One `Outcome` for all three messages, so that a screen reader announces the change.
const Status = (request: Props['route']['params']) => {
  const { outcome, isFromPortfolio, redirectToAddFunds, redirectToContinue } = useCheckNewBankStatus(request)
  // Only a success that began from a portfolio offers two ways on, "Add funds now" and "Skip".
  // Otherwise Continue stands alone.
  const canFund = outcome === 'SUCCESS' && isFromPortfolio
  // The top inset goes when the header shows, the bottom one when the footer does.
  return (
    <Layout safeTop={!canFund} safeBottom={!outcome}>
      {canFund && <Header rightPartText="Skip" onRightPartClick={redirectToContinue} />}
      <Outcome {...getMessage(outcome, isFromPortfolio)} />
      {outcome && (
        <Footer type="paper">
          <Button
            title={canFund ? 'Add funds now' : 'Continue'}
            block
            onPress={canFund ? redirectToAddFunds : redirectToContinue}
          />
        </Footer>
      )}
    </Layout>
  )
}

/** After the return from the bank: whether it is linked. The link of another request starts the screen anew. */
export const CheckNewBankStatusScreen = ({ route }: Props) => (
  <Status key={route.params.id} {...route.params} />
)
