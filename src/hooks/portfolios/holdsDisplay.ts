import type { DisplaySettings, Portfolio } from '@/api'

/** Whether the platform's list shows all of these settings. */
export const holdsDisplay = (held: Portfolio[], { portfolios, regulatory_types = {} }: DisplaySettings) =>
  held.every(({ id, regulatory_type, display }) => {
    const wanted = {
      regulatory_type_position: regulatory_types[regulatory_type]?.position,
      ...portfolios[id],
    }
    return Object.entries(wanted).every(
      ([name, value]) => value === undefined || value === (display?.[name as keyof typeof display] ?? null),
    )
  })
