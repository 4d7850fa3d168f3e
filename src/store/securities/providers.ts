import type { Security } from '@/api'

export interface SecurityProvider {
  name: string
  /** Absent for the independent ones, which have no logo in common. */
  logo_uri?: string
}

/** Whether a provider's name says "independent", however it is written. */
export const isIndependent = (name: string) =>
  name
    .toLowerCase()
    .replace(/[\W_]+/g, ' ')
    .trim() === 'independent'

/** The providers of the ETFs on show, by name; the independent ones come last, as one. */
export const toProviders = (securities: Security[]): SecurityProvider[] => {
  const logos = new Map<string, string>()
  for (const { is_visible_in_universe, provider_filter_name: name, logo_uri } of securities)
    if (is_visible_in_universe && name && !logos.has(name)) logos.set(name, logo_uri)

  const names = [...logos.keys()].sort()
  const independent = names.find(isIndependent)
  const providers: SecurityProvider[] = names
    .filter((name) => !isIndependent(name))
    .map((name) => ({ name, logo_uri: logos.get(name) }))
  return independent ? [...providers, { name: independent }] : providers
}
