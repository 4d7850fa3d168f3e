/*
 * Lays out the support form: an introduction, three fields and a button that stays in the footer.
 * The state, the sending and the scrolling come from `useSupport`; the fields share its `control`.
 */
import { StyleSheet } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout } from '@/ui'
import { EmailField, MessageField, NameField } from './fields'
import { useSupport } from './useSupport'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 4 } })

/** A form for a message to support. */
export const SupportScreen = () => {
  // `handleGrowth` runs at any change of the content's height, such as when errors appear. It
  // scrolls if the message is the one field in error, so at other times the page stays put.
  const { scrollRef, control, isTypingMessage, handleTyping, handleGrowth, handleSendMessage } = useSupport()
  return (
    <Layout keyboard>
      <Content
        ref={scrollRef}
        scrollable
        keyboard={isTypingMessage}
        onContentSizeChange={handleGrowth}
        style={styles.page}
      >
        <Heading align="center">Need support?</Heading>
        <Typography align="center">
          {
            'Our support team is available\nMonday\u2011Friday 5:30am to 11:00pm\nand Saturday-Sunday 7:00am to 10:00pm'
          }
        </Typography>
        <EmailField control={control} />
        <NameField control={control} />
        <MessageField control={control} onTyping={handleTyping} />
      </Content>
      <Footer type="paper">
        <Button title="Send message" block onPress={handleSendMessage} />
      </Footer>
    </Layout>
  )
}
