import type { TransferProvider } from '@/api'
import { crash } from '@/device'

/** Nothing for an id that the list doesn't hold: the client can't see it, so it counts as no choice. */
export const findProvider = (providers: readonly TransferProvider[], id?: number | null) =>
  providers.find((provider) => provider.id === id)

/** The pattern of the provider's account numbers. One that doesn't compile counts as none. */
export const getPattern = (provider?: TransferProvider) => {
  if (!provider?.regexp) return undefined
  try {
    return new RegExp(provider.regexp)
  } catch (error) {
    crash.captureException(error)
    return undefined
  }
}

/** By the beginning of the whole name. */
export const searchProviders = (providers: readonly TransferProvider[], query: string) =>
  providers.filter(({ name }) => (name ?? '').toLowerCase().startsWith(query.toLowerCase()))
