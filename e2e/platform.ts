import type { Received } from '../platform/control/state'
import { startPlatform } from '../platform/server'

type Control =
  'reset' | 'rules' | 'release' | 'requests' | 'expire' | 'platform' | 'bank' | 'settle' | `clients/${string}`

export interface Platform {
  url: string
  /** Calls the control section of the platform. */
  control: <T = unknown>(what: Control, body?: unknown, method?: string) => Promise<T>
  /** The requests that the platform has received, oldest first. */
  requests: (filter: { method?: string; path?: string }) => Promise<Received[]>
}

/** A platform for one journey. */
export const startControlledPlatform = async () => {
  const { url, stop } = await startPlatform({ port: 0 })
  const control: Platform['control'] = async (what, body, method = body === undefined ? 'GET' : 'POST') => {
    const answer = await fetch(`${url}/__control/${what}`, {
      method,
      headers: { 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    })
    if (!answer.ok) throw new Error(`${what}: ${await answer.text()}`)
    return answer.json()
  }
  const requests: Platform['requests'] = (filter) =>
    control(`requests?${new URLSearchParams(filter)}` as Control)
  return { url, control, requests, stop }
}
