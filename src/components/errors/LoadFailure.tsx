/*
 * Draws one block with two faces: a spinner while another try is under way, otherwise a text with
 * a "Try again" button under it. It keeps no state and starts no fetch itself; `MissingClientData`
 * and `MissingData` tell it from the store whether a try is running and what a press dispatches.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { defaultErrorMessage } from '@/api'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button } from '../../ui/Button'
import { Spinner } from '../../ui/Spinner'

interface LoadFailureProps {
  /** Another try is under way. */
  isLoading?: boolean
  /**
   * The `unknown` result lets an owner pass an arrow that simply returns what `dispatch` gives
   * back.
   */
  onRetry: () => unknown
  /**
   * Left out, it becomes `defaultErrorMessage`; an empty string stays empty.
   */
  text?: string
  style?: StyleProp<ViewStyle>
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    block: { flexGrow: 1, minHeight: 160, alignItems: 'center', justifyContent: 'center', padding: margin },
    text: { color: colors.contentOnBackgroundMinor },
    retry: { marginTop: grid * 3 },
  })

/** Stands in place of what couldn't be loaded: an empty list or a zero would be taken for the truth. */
export const LoadFailure = ({
  isLoading = false,
  onRetry,
  text = defaultErrorMessage,
  style,
}: LoadFailureProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={[styles.block, style]} testID="load-failure">
      {isLoading ? (
        <Spinner />
      ) : (
        <>
          <Typography align="center" style={styles.text}>
            {text}
          </Typography>
          <View style={styles.retry}>
            <Button title="Try again" onPress={onRetry} />
          </View>
        </>
      )}
    </View>
  )
}
