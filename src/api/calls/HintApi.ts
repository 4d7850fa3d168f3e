import { api } from '../client/api'

export const HintApi = {
  /** Hint key -> whether the client has seen the hint. */
  fetchHints: () => api.maybeEmpty.get<Record<string, boolean>>('/hints/'),
  updateHint: (fields: { key: string; is_viewed: true }) => api.patch('/hints/', fields),
}
