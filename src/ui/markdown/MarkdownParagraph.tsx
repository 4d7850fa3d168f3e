import type { Token } from 'marked'
import type { StyleProp, TextStyle } from 'react-native'
import { Text } from 'react-native'
import { WebFrame } from '@/device'
import { useStyleSheet, useTheme } from '@/theme'
import { keyed } from './keyed'
import { MarkdownText } from './MarkdownText'
import { readLink } from './readLink'
import { styleSheetCreator } from './styles'

/** Where a link leads, also one that is all of a bold text. */
const readTarget = (token: Token): ReturnType<typeof readLink> | undefined => {
  if (token.type === 'link') return readLink(token.href)
  const [only, ...others] = ('tokens' in token && token.tokens) || []
  return only && !others.length ? readTarget(only) : undefined
}

/** A text view can't hold a player: videos stand between the pieces of text around them. */
const split = (tokens: readonly Token[]) => {
  const pieces: { video?: string; tokens: Token[] }[] = []
  for (const token of tokens) {
    const link = readTarget(token)
    const last = pieces.at(-1)
    if (link?.kind === 'video') pieces.push({ video: link.id ?? '', tokens: [] })
    else if (last && last.video === undefined) last.tokens.push(token)
    else if (token.raw.trim()) pieces.push({ tokens: [token] })
  }
  return pieces.filter(({ video }) => video !== '')
}

type MarkdownParagraphProps = { tokens?: readonly Token[]; style: StyleProp<TextStyle> }

export const MarkdownParagraph = ({ tokens = [], style }: MarkdownParagraphProps) => {
  const { isDark } = useTheme().theme
  const styles = useStyleSheet(styleSheetCreator)
  return keyed(split(tokens)).map(({ item: piece, key }) =>
    piece.video ? (
      <WebFrame
        key={piece.video}
        url={`https://www.youtube.com/embed/${piece.video}`}
        title="Video"
        isDark={isDark}
        style={styles.video}
      />
    ) : (
      <Text key={key} style={style}>
        <MarkdownText tokens={piece.tokens} />
      </Text>
    ),
  )
}
