/*
 * Turns the block tokens of `marked` into native views. `MarkdownBlocks` draws a list of tokens,
 * `MarkdownBlock` chooses the view for one, and lists and quotes go back to `MarkdownBlocks` for
 * what they hold, to whatever depth. Running text ends in `MarkdownParagraph`.
 */
import type { Token, Tokens } from 'marked'
import { Text, View } from 'react-native'
import { useStyleSheet } from '@/theme'
import { readHtmlBlock } from './html'
import { keyed } from './keyed'
import { MarkdownParagraph } from './MarkdownParagraph'
import { styleSheetCreator } from './styles'

/**
 * The key is the place as text, so it also counts the lines: a list that starts at 3 gives 3 + 0
 * and 3 + 1, drawn as "3." and "4.".
 */
const MarkdownList = ({ ordered, start, items }: Tokens.List) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.list}>
      {keyed(items).map(({ item, key }) => (
        <View key={key} style={styles.item}>
          <Text style={styles.marker}>{ordered ? `${Number(start || 1) + Number(key)}.` : '•'}</Text>
          <View style={styles.itemText}>
            <MarkdownBlocks tokens={item.tokens} />
          </View>
        </View>
      ))}
    </View>
  )
}

const MarkdownBlock = ({ token }: { token: Token }) => {
  const styles = useStyleSheet(styleSheetCreator)
  switch (token.type) {
    case 'heading':
      return (
        <MarkdownParagraph
          tokens={token.tokens}
          style={styles[`heading${(token as Tokens.Heading).depth as 1 | 2 | 3 | 4 | 5 | 6}`]}
        />
      )
    case 'paragraph':
      return <MarkdownParagraph tokens={token.tokens} style={styles.paragraph} />
    case 'list':
      return <MarkdownList {...(token as Tokens.List)} />
    case 'blockquote':
      return (
        <View style={styles.quote}>
          <MarkdownBlocks tokens={token.tokens ?? []} />
        </View>
      )
    case 'table':
      // The header is drawn as the first row, and its cells differ only by their bold text.
      return keyed([(token as Tokens.Table).header, ...(token as Tokens.Table).rows]).map((row) => (
        <View key={row.key} style={styles.item}>
          {keyed(row.item).map(({ item: cell, key }) => (
            <View key={key} style={styles.itemText}>
              <MarkdownParagraph tokens={cell.tokens} style={[styles.text, cell.header && styles.strong]} />
            </View>
          ))}
        </View>
      ))
    case 'hr':
      return <View style={styles.rule} />
    case 'html':
      // `marked` leaves a block of HTML unread, so it is split into paragraphs here.
      return keyed(readHtmlBlock(token.raw)).map(({ item, key }) => (
        <MarkdownParagraph key={key} tokens={item} style={styles.paragraph} />
      ))
    case 'space':
    // A link definition such as "[1]: /etf/" has already been resolved into the links that use it.
    case 'def':
      return null
    default:
      // The text of a tight list item brings tokens of its own. A token without them, such as a
      // code block, is wrapped in a list and drawn by `MarkdownText`.
      return <MarkdownParagraph tokens={('tokens' in token && token.tokens) || [token]} style={styles.text} />
  }
}

export const MarkdownBlocks = ({ tokens }: { tokens: readonly Token[] }) =>
  keyed(tokens).map(({ item, key }) => <MarkdownBlock key={key} token={item} />)
