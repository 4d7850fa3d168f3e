import { deviceInfo } from '@/device'
import { formatDate } from './format/dates'

export const getBuildNumber = () => String(deviceInfo.build.versionCode)

export const getVersionNumber = () => deviceInfo.build.version

/** Version, build number and publishing date, as the client reads them. */
export const getVersion = () =>
  [getVersionNumber(), getBuildNumber(), formatDate(deviceInfo.build.date, 'dd MMMM yyyy')]
    .filter(Boolean)
    .join(' ')
