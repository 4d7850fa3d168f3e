import type { Token } from 'marked'
import { Lexer } from 'marked'

const unseen = /<!--[\s\S]*?-->|<(script|style)\b[\s\S]*?<\/\1>/gi
const blockTag = /<\/?(?:p|div|h[1-6]|ul|ol|li|d[ltd]|table|tr|blockquote|section|article)\b[^>]*>/i

/** The paragraphs of a block of HTML, of which the words are kept and not the look. */
export const readHtmlBlock = (html: string): Token[][] =>
  html
    .replace(unseen, '')
    .split(blockTag)
    .map((text) => Lexer.lexInline(text.trim()))
    .filter((tokens) => tokens.some(({ type, raw }) => type !== 'html' && raw.trim()))

/** What stands for a tag in running text. */
export const readTag = (tag: string) => {
  if (/^<br\b/i.test(tag) || blockTag.test(tag)) return '\n'
  return /^<\/t[dh]>/i.test(tag) ? ' ' : ''
}
