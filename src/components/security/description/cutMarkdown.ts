import truncateMarkdown from 'markdown-truncate'
import { lexer } from 'marked'

/** Half a tag, an entity or a reference link before the dots. */
const brokenEnd = /(?:<\/?(?:[a-z][^<>]*)?|&#?\w+|\[[^[\]]*(?:\]\[[^[\]]*)?)(?=[*_`]*\.{3}$)/i

/** The beginning of a text, which shows no more of its source than the whole does. */
export const cutMarkdown = (text: string, limit: number) => {
  const definitions = lexer(text).flatMap(({ type, raw }) => (type === 'def' ? [raw] : []))
  const body = definitions.reduce((rest, definition) => rest.replace(definition, ''), text)
  const beginning = truncateMarkdown(body, { limit, ellipsis: true })
  return [beginning === body ? body : beginning.replace(brokenEnd, ''), ...definitions].join('\n\n')
}
