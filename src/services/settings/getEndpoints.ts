import { deviceInfo } from '@/device'
import type { Endpoints } from './types'

/** In the test environment the platform stands in for every outside service too. */
const servedBy = (address: string, table: Endpoints): Endpoints => ({
  ...table,
  brimvale: { ...table.brimvale, host: address, baseURL: `${address}/api/v0.27` },
  postcodesIO: { baseURL: `${address}/postcodes-io/` },
  onFido: { baseURL: `${address}/identity/v3.4/` },
  strapi: { ...table.strapi, baseURL: `${address}/content/api/` },
  zendesk: { ...table.zendesk, baseURL: `${address}/help/api/v2` },
  appStore: { ...table.appStore, lookupURL: `${address}/store/`, playURL: `${address}/` },
  pages: {
    ...table.pages,
    hosts: {
      site: address,
      helpCentre: address,
      documents: address,
      blog: address,
      referral: address,
      trueLayer: address,
      irs: address,
      advisers: address,
      regulator: address,
    },
  },
})

/** The settings of the running environment, the only one that the build knows. */
export const getEndpoints = (): Endpoints => {
  const { environment, endpoints: table } = deviceInfo.build
  if (!table) throw new Error('The build has no settings: see app.config.ts')
  if (environment !== 'test') return table
  return servedBy(deviceInfo.getPlatformAddress() ?? table.brimvale.host, table)
}
