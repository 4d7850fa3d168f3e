import truncateMarkdown from 'markdown-truncate'
import { lexer } from 'marked'

/** Half a tag, a comment, an entity or a reference link before the dots. */
const brokenEnd = /(?:<\/?(?:[a-z!][^<>]*)?|&#?\w+|\[[^[\]]*(?:\](?:\[[^[\]]*)?)?)(?=[*_`]*\.{3}$)/i

/** Leaves a whole reference link alone, whose second half looks like a broken first half. */
const dropBrokenEnd = (text: string) =>
  /\]\[[^[\]]*\][*_`]*\.{3}$/.test(text) ? text : text.replace(brokenEnd, '')

/** The beginning of a markdown text, cut so that no broken markup shows. */
export const cutMarkdown = (text: string, limit: number) => {
  const definitions = lexer(text).flatMap(({ type, raw }) => (type === 'def' ? [raw] : []))
  const body = definitions.reduce((rest, definition) => rest.replace(definition, ''), text)
  const beginning = truncateMarkdown(body, { limit, ellipsis: true })
  return [beginning === body ? body : dropBrokenEnd(beginning), ...definitions].join('\n\n')
}
