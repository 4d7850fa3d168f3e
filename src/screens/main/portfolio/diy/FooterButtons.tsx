/*
 * Connects the page's footer button with useInvest, which checks the holdings before an order
 * begins.
 */
import type { Portfolio } from '@/api'
import { PageButtons } from '../PageButtons'
import { useInvest } from './useInvest'

export const FooterButtons = ({ portfolio }: { portfolio: Portfolio }) => {
  const handleInvest = useInvest(portfolio)
  return <PageButtons portfolio={portfolio} title="Invest" onPress={handleInvest} />
}
