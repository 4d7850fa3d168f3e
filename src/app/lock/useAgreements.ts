/*
 * Finds out which agreements have changed, holds the state of the checkbox and saves the client's
 * consent. Confirming does nothing until the box is ticked.
 */
import { useState } from 'react'
import { shallowEqual } from 'react-redux'
import { getChangedAgreements, useAppSelector, useClientIO } from '@/hooks'
import { getClient, getDictionaryValue } from '@/store'

export const useAgreements = () => {
  const [agreements, setAgreements] = useState(false)
  const { terms, riskDisclosure } = useAppSelector(getChangedAgreements, shallowEqual)
  const versions = useAppSelector((state) => getDictionaryValue(state, 'versions'))
  const client = useAppSelector(getClient)
  const { updateClientIO } = useClientIO()

  const handleConfirm = async () => {
    if (!agreements) return
    // Both fields are sent every time. If only the terms changed, to version “3” say, they are
    // sent as the number 3, and the risk disclosure keeps the version the client agreed to before.
    await updateClientIO({
      agreed_with_terms: terms ? Number(versions?.terms) : client.agreed_with_terms,
      agreed_with_risk_disclosure: riskDisclosure
        ? Number(versions?.risk_disclosure)
        : client.agreed_with_risk_disclosure,
    })
  }

  return {
    changedTermsVersion: terms,
    changedRiskDisclosureVersion: riskDisclosure,
    agreements,
    setAgreements,
    handleConfirm,
  }
}
