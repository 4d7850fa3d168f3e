import type { RootState } from '@/store'
import { getClient, getDictionaryValue, isAuthorized } from '@/store'

/** Which documents have a newer version than the one that the client agreed to. */
export const getChangedAgreements = (state: RootState) => {
  const client = getClient(state)
  const versions = getDictionaryValue(state, 'versions')
  // A client who never agreed to a document isn't asked. A version that is no number counts as unchanged.
  const hasChanged = (agreed: number | null | undefined, current: unknown) =>
    Boolean(agreed) && Number(agreed) < Number(current)
  return {
    terms: hasChanged(client.agreed_with_terms, versions?.terms),
    riskDisclosure: hasChanged(client.agreed_with_risk_disclosure, versions?.risk_disclosure),
  }
}

export const isAgreementSignNeeded = (state: RootState) => {
  const { state: registration } = getClient(state)
  if (!isAuthorized(state) || registration === 'NOT_COMPLETED' || registration === 'NEW') return false
  const { terms, riskDisclosure } = getChangedAgreements(state)
  return terms || riskDisclosure
}
