import { lexer } from 'marked'
import { View } from 'react-native'
import { MarkdownBlocks } from './MarkdownBlocks'

/** Markdown from the platform, in the app's own texts. */
export const MarkdownRenderer = ({ children }: { children?: string | null }) => (
  <View>
    <MarkdownBlocks tokens={lexer(children ?? '')} />
  </View>
)
