/*
 * Draws the default error message with a button for each handler it is given, so the caller
 * decides which ways on there are; without handlers only the message is left.
 */
import { StyleSheet, View } from 'react-native'
import { defaultErrorMessage } from '@/api'
import { Metrics } from '@/theme'
import { Button, Heading, Layout } from '@/ui'

interface FailureProps {
  /**
   * Undefined leaves the button out, as for a journey's screen that mustn't be drawn anew.
   */
  onRetry?: () => void
  /**
   * An outlined button next to "Try again", a primary one when it stands alone.
   */
  onBack?: () => void
}

const { margin } = Metrics

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', paddingHorizontal: margin },
  title: { marginBottom: margin * 2 },
  buttons: { gap: margin },
})

/** Stands for what couldn't be drawn. It reads nothing from the store, where the cause may lie. */
export const Failure = ({ onRetry, onBack }: FailureProps) => (
  <Layout safeTop>
    <View style={styles.content}>
      <Heading align="center" style={styles.title}>
        {defaultErrorMessage}
      </Heading>
      <View style={styles.buttons}>
        {onRetry && <Button title="Try again" block onPress={onRetry} />}
        {onBack && <Button title="Go back" block type={onRetry ? 'outline' : 'primary'} onPress={onBack} />}
      </View>
    </View>
  </Layout>
)
