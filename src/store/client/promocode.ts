import { ClientApi } from '@/api'
import { session } from '@/services'
import { createLoader } from '../loader'
import { ClientActions } from './slice'

/** The session in which a code was accepted: a status that is late, or lags behind, doesn't take that back. */
let appliedIn: number | undefined

const keepStatus = (promocodeStatus: string) => ClientActions.setPromocodeStatus({ promocodeStatus })

export const acceptPromocode = () => {
  appliedIn = session.current()
  return keepStatus('APPLIED')
}

/** Whether the client can still enter a code. */
export const loadPromocodeStatus = createLoader(() => ({
  call: ClientApi.fetchPromocodeStatus,
  pick: ({ status }) => status ?? '',
  store: (status) => (appliedIn === session.current() ? [] : keepStatus(status)),
}))
