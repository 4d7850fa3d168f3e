import truncateMarkdown from 'markdown-truncate'
import { lexer } from 'marked'

/** Half a tag, a comment, an entity or a reference link before the dots. */
const brokenEnd = /(?:<\/?(?:[a-z!][^<>]*)?|&#?\w+|\[[^[\]]*(?:\](?:\[[^[\]]*)?)?)(?=[*_`]*\.{3}$)/i

/** The second half of a whole reference link looks like a first one. */
const dropBrokenEnd = (text: string) =>
  /\]\[[^[\]]*\][*_`]*\.{3}$/.test(text) ? text : text.replace(brokenEnd, '')

/** The beginning of a text, which shows no more of its source than the whole does. */
export const cutMarkdown = (text: string, limit: number) => {
  const definitions = lexer(text).flatMap(({ type, raw }) => (type === 'def' ? [raw] : []))
  const body = definitions.reduce((rest, definition) => rest.replace(definition, ''), text)
  const beginning = truncateMarkdown(body, { limit, ellipsis: true })
  return [beginning === body ? body : dropBrokenEnd(beginning), ...definitions].join('\n\n')
}
