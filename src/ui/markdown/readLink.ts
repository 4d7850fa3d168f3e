/*
 * Sorts the target of a link into a page, a video or nothing that the app opens. Paths get the
 * platform's host; full addresses are parsed and judged by scheme first and host second.
 */
import { decodeHTMLStrict } from 'entities/lib/decode.js'
import { parseLink } from '@/device'
import { getEndpoints } from '@/services'

type MarkdownLink =
  | { kind: 'page'; url: string; isOutside: boolean }
  /** Without an id there is nothing to play. */
  | { kind: 'video'; id?: string }
  /** Nothing that the app opens. */
  | { kind: 'none' }

const videoHosts = ['youtube.com', 'www.youtube.com', 'm.youtube.com']
const shortVideoHost = 'youtu.be'

/**
 * The id is the first part of a short address, `v` in the query of "watch", or the second part as
 * in "shorts/aB3_-x".
 */
const getVideoId = (host: string, path: string, query: Record<string, string>) => {
  const [first = '', second] = path.split('/')
  if (host === shortVideoHost) return first
  return first === 'watch' ? query.v : ['embed', 'shorts', 'live', 'v'].includes(first) ? second : undefined
}

/** Judges a link by its host: what it merely contains says nothing. */
export const readLink = (target: string): MarkdownLink => {
  // Decoded first, or "&amp;" between two parameters would hide the second one's name.
  const href = decodeHTMLStrict(target)
  if (href.startsWith('/'))
    return { kind: 'page', url: getEndpoints().brimvale.host + href, isOutside: false }
  // The defaults turn an unreadable address into an empty scheme, which the next line rejects.
  const { scheme = '', host = '', path = '', query = {} } = parseLink(href) ?? {}
  if (scheme !== 'http' && scheme !== 'https') return { kind: 'none' }
  if (host !== shortVideoHost && !videoHosts.includes(host))
    return { kind: 'page', url: href, isOutside: true }
  const id = getVideoId(host, path, query)
  // The id becomes part of the player's address, so one with other characters, such as "a%22b", is
  // dropped.
  return { kind: 'video', id: id && /^[\w-]+$/.test(id) ? id : undefined }
}
