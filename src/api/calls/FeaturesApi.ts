import { api } from '../client/api'

export const FeaturesApi = {
  getFeatures: () => api.maybeEmpty.get<Record<string, boolean>>('/features/'),
}
