/** The schemes of the app's own links; every build answers to all of them. */
export const ownSchemes = ['brimvale', 'brimvale-staging', 'brimvale-development']

const openable = ['http', 'https', 'tel', 'mailto', ...ownSchemes]

// Read from the text itself: what a lenient parser would still take for "javascript:" has no scheme here.
export const getScheme = (address: string) => /^([a-z][a-z0-9+.-]*):/i.exec(address)?.[1]?.toLowerCase()

export const isOpenable = (address: string) => openable.includes(getScheme(address) ?? '')

export const isWebAddress = (address: string) => ['http', 'https'].includes(getScheme(address) ?? '')

type Fields = Record<string, string | number | undefined>

/** As a query or a form has them: "a=1&b=2". */
export const encodeFields = (fields: Fields) =>
  Object.entries(fields)
    .flatMap(([key, value]) =>
      value === undefined ? [] : `${encodeURIComponent(key)}=${encodeURIComponent(value)}`,
    )
    .join('&')

export const toQuery = (fields: Fields) => {
  const text = encodeFields(fields)
  return text && `?${text}`
}

interface ParsedLink {
  scheme: string
  host: string
  /** Without its first slash; absent when the link ends before it. */
  path?: string
  query: Record<string, string>
}

/** The parts of a link. A link on the app's own scheme has its first word as the host. */
export const parseLink = (link: string): ParsedLink | undefined => {
  if (!URL.canParse(link)) return
  const { protocol, hostname, pathname, searchParams } = new URL(link)
  return {
    scheme: protocol.slice(0, -1),
    host: hostname,
    path: pathname ? pathname.replace(/^\//, '') : undefined,
    query: Object.fromEntries(searchParams),
  }
}
