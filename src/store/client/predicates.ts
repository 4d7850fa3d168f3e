import type { Client } from '@/api'
import type { StoredClient } from './slice'

/** The platform's record or the one kept in the store. */
export type AnyClient = Partial<Client | StoredClient> | null

export const isClientNew = (client?: AnyClient) => client?.state === 'NEW'

export const isClientNotCompleted = (client?: AnyClient) => client?.state === 'NOT_COMPLETED'

export const isClientCompleted = (client?: AnyClient) => client?.state === 'COMPLETED'

export const isClientApproved = (client?: AnyClient) => client?.state === 'APPROVED'

/** The registration is still to be handed in. */
export const isClientRegistering = (client?: AnyClient) => isClientNew(client) || isClientNotCompleted(client)

/** The registration is handed in, whether approved yet or not. A client who is leaving is neither. */
export const isClientRegistered = (client?: AnyClient) =>
  isClientCompleted(client) || isClientApproved(client)

export const isClientInClosing = (client?: AnyClient) =>
  client?.state === 'CLOSING' || client?.state === 'CLOSED'

export const isClientBusiness = (client?: AnyClient) => client?.type === 'SME'

export const isClientIndividual = (client?: AnyClient) => client?.type === 'INDIVIDUAL'

export const mustSignSIPP = (client?: AnyClient) => client?.agreed_with_sipp_declaration == null

export const is2FAEnabled = (client?: AnyClient) => client?.tfa === 'ENABLED'
