import { api } from '../client/api'

/** The lowest build that the platform still supports: a bare number, or its text. */
export const fetchAppVersions = () => api.value.get<number | string>('app-versions/android/')
