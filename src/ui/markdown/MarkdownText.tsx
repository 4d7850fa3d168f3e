/*
 * Turns inline tokens into nested native texts, calling itself for tokens that hold others. Tags,
 * line breaks and code become plain strings, and links go to `MarkdownLink`.
 */
import { decodeHTMLStrict } from 'entities/lib/decode.js'
import type { Token } from 'marked'
import { Text } from 'react-native'
import { useStyleSheet } from '@/theme'
import { readTag } from './html'
import { keyed } from './keyed'
import { MarkdownLink } from './MarkdownLink'
import { styleSheetCreator } from './styles'

/** A line end in the source becomes a space, or nothing right after a line break tag. */
const readText = (text: string, before?: Token) => {
  // In "two<BR />\nthree" the tag already gives the line break, so the "\n" before "three" has to
  // go, or the new line would begin with a space.
  const isLineStart = before?.type === 'html' && readTag(before.raw) === '\n'
  // Decoding comes last, so a line end written as an entity isn't turned into a space.
  return decodeHTMLStrict((isLineStart ? text.trimStart() : text).replace(/\s*\n\s*/g, ' '))
}

/** The running text of a paragraph, a title or a list item. */
export const MarkdownText = ({ tokens }: { tokens: readonly Token[] }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return keyed(tokens).map(({ item: token, key }, place) => {
    // Null for a token without inner tokens, which sends the default case below to its own text.
    const inner = 'tokens' in token && token.tokens ? <MarkdownText key={key} tokens={token.tokens} /> : null
    switch (token.type) {
      case 'strong':
      case 'em':
      case 'del':
        return (
          <Text key={key} style={styles[token.type]}>
            {inner}
          </Text>
        )
      case 'link':
        return (
          <MarkdownLink key={key} href={token.href}>
            {inner}
          </MarkdownLink>
        )
      case 'br':
        return '\n'
      case 'html':
        return readTag(token.raw)
      // Code is shown as written, without decoding or joining its lines.
      case 'code':
      case 'codespan':
        return String(token.text)
      default:
        return inner ?? readText('text' in token ? String(token.text) : token.raw, tokens[place - 1])
    }
  })
}
