import type { Token } from 'marked'
import { Text } from 'react-native'
import { useStyleSheet } from '@/theme'
import { keyed } from './keyed'
import { MarkdownLink } from './MarkdownLink'
import { styleSheetCreator } from './styles'

const entities: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' }

const readText = (text: string) =>
  text
    .replace(/\s*\n\s*/g, ' ')
    .replace(/&#(\d{1,6});/g, (_, code: string) => String.fromCodePoint(Number(code)))
    .replace(/&(\w+);/g, (whole, name: string) => entities[name] ?? whole)

/** The running text of a paragraph, a title or a list item. */
export const MarkdownText = ({ tokens }: { tokens: readonly Token[] }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return keyed(tokens).map(({ item: token, key }) => {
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
        return null
      default:
        return inner ?? readText('text' in token ? String(token.text) : token.raw)
    }
  })
}
