import { api } from '../client/api'

export const FeaturesApi = {
  getFeatures: () => api.get<Record<string, boolean>>('/features/'),
}
