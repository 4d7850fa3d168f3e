import type { Token } from 'marked'
import type { StyleProp, TextStyle } from 'react-native'
import { Text } from 'react-native'
import { WebFrame } from '@/device'
import { useStyleSheet, useTheme } from '@/theme'
import { keyed } from './keyed'
import { MarkdownText } from './MarkdownText'
import { readLink } from './readLink'
import { styleSheetCreator } from './styles'

type Piece = { video?: string; tokens: Token[] }

/** A bold text with a video inside becomes a bold text, the video, and a bold text. */
const splitToken = (token: Token): Piece[] => {
  const link = token.type === 'link' ? readLink(token.href) : undefined
  if (link?.kind === 'video') return link.id ? [{ video: link.id, tokens: [] }] : []
  if (!('tokens' in token) || !token.tokens?.length) return [{ tokens: [token] }]
  return split(token.tokens).map((piece) =>
    piece.video ? piece : { tokens: [{ ...token, tokens: piece.tokens }] },
  )
}

/** A text view can't hold a player: videos stand between the pieces of text around them. */
const split = (tokens: readonly Token[]) => {
  const pieces: Piece[] = []
  for (const piece of tokens.flatMap(splitToken)) {
    const last = pieces.at(-1)
    if (last && !last.video && !piece.video) last.tokens.push(...piece.tokens)
    else if (piece.video || piece.tokens.some(({ raw }) => raw.trim())) pieces.push(piece)
  }
  return pieces
}

type MarkdownParagraphProps = { tokens?: readonly Token[]; style: StyleProp<TextStyle> }

export const MarkdownParagraph = ({ tokens = [], style }: MarkdownParagraphProps) => {
  const { isDark } = useTheme().theme
  const styles = useStyleSheet(styleSheetCreator)
  return keyed(split(tokens)).map(({ item: piece, key }) =>
    piece.video ? (
      <WebFrame
        key={`${key} ${piece.video}`}
        url={`https://www.youtube.com/embed/${piece.video}`}
        title="Video"
        isDark={isDark}
        // An iPhone's frame would keep the drag of a finger that wants to scroll the page.
        scrollEnabled={false}
        style={styles.video}
      />
    ) : (
      <Text key={key} style={style}>
        <MarkdownText tokens={piece.tokens} />
      </Text>
    ),
  )
}
