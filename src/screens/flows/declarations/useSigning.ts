/*
 * Sends a declaration and reports how the screen was left: 'next' after a signature, 'cancel'
 * without one. The table ties each kind to its screen name and analytics event.
 */
import { useState } from 'react'
import { useClient, useFlowReport, useLeaveStack } from '@/hooks'
import { AnalyticService } from '@/services'

const declarations = {
  ISA: { screen: 'ISADeclarationScreen', event: 'isa_declaration_sign' },
  SIPP: { screen: 'SIPPDeclarationScreen', event: 'sipp_declaration2_continued' },
} as const

/** The two ways out of a declaration. */
export const useSigning = (declaration: keyof typeof declarations) => {
  const { screen, event } = declarations[declaration]
  const report = useFlowReport(screen)
  const { signDeclaration } = useClient()
  const [fetching, setFetching] = useState(false)
  const [isSigned, setIsSigned] = useState(false)
  // Back from the next screen must not ask for the signature again.
  useLeaveStack(isSigned)

  const handleSendDeclaration = async () => {
    AnalyticService.trackEvent(event)
    setFetching(true)
    const { error } = await signDeclaration({ declaration })
    // On an error nothing is reported, so the client stays on the screen and the button becomes
    // usable again. The event above has been tracked by then, so it counts attempts, not
    // signatures.
    if (!error) {
      setIsSigned(true)
      report('next')
    }
    setFetching(false)
  }

  return { fetching, handleSendDeclaration, handleCancel: () => report('cancel') }
}
