import { api } from '../client/api'
import type { SignificantControl } from '../records/client'

export const SignificantControlApi = {
  getSignificantControls: () => api.list.get<SignificantControl[]>('/client/significant_control/'),
}
