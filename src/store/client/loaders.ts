import { ClientApi } from '@/api'
import { createLoader } from '../loader'
import { ClientActions } from './slice'

export const loadClient = createLoader(() => ({
  call: ClientApi.fetch,
  store: (client) => ClientActions.setClient({ client }),
}))

export const loadClientStats = createLoader(() => ({
  call: ClientApi.fetchClientStats,
  store: (stats) => ClientActions.setClientStats({ stats }),
}))

export const loadAllowances = createLoader(() => ({
  call: ClientApi.fetchAllowances,
  store: (allowances) => ClientActions.setClientAllowances({ allowances }),
}))
