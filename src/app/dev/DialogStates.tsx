/*
 * Opens a question, a notice, a context menu, a loading overlay and a date picker from buttons,
 * and prints how each but the notice ended. One state value says which of the menu, the overlay
 * and the picker is shown, so two of them are never visible together; the alerts go through Alert
 * and don't use it. Each outcome runs through the same helper, which closes what is open and
 * writes the answer.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { ContextMenuModal, LoadingOverlay } from '@/components'
import { Alert } from '@/device'
import { formatDate, wait } from '@/services'
import { Metrics, Typography, useTheme } from '@/theme'
import { Button, Card, DatePicker, Icon } from '@/ui'
import { Group } from './Group'

const styles = StyleSheet.create({ card: { padding: Metrics.margin } })

type Shown = 'menu' | 'loading' | 'date'

export const DialogStates = () => {
  const { statusError } = useTheme().theme.colors
  const [shown, setShown] = useState<Shown>()
  const [answer, setAnswer] = useState('')
  // Returns a handler instead of acting at once, so it can be passed straight to onPress or
  // onCancel. Code that wants the effect immediately has to call the result too, as
  // end('Loaded')() does.
  const end = (text: string) => () => {
    setShown(undefined)
    setAnswer(text)
  }
  const ask = () =>
    Alert.alert('Delete portfolio?', 'This can’t be undone.', [
      { text: 'Cancel', style: 'cancel', onPress: end('Kept') },
      { text: 'Delete', style: 'destructive', onPress: end('Deleted') },
    ])
  // The overlay has no handler of its own here, so it stays until the wait is over and end clears
  // it.
  const load = async () => {
    setShown('loading')
    await wait(2000)
    end('Loaded')()
  }
  // The date picker is mounted only while it is shown, so it starts from 15 January 2026 each
  // time; months count from 0 in the Date constructor.
  return (
    <>
      <Group title="Each button opens one">
        <Button title="Question" type="outline" size="small" onPress={ask} />
        <Button title="Notice" type="outline" size="small" onPress={() => Alert.alert('Try later')} />
        <Button title="Menu" type="outline" size="small" onPress={() => setShown('menu')} />
        <Button title="Loading" type="outline" size="small" onPress={load} />
        <Button title="Date" type="outline" size="small" onPress={() => setShown('date')} />
        <Typography testID="answer">{answer}</Typography>
      </Group>
      <ContextMenuModal
        visible={shown === 'menu'}
        onCancel={end('Cancelled')}
        menuItems={[
          {
            title: 'Move up',
            visible: true,
            rightPart: <Icon size={24} source="up" />,
            onPress: end('Moved'),
          },
          { title: 'Hide', visible: false, onPress: end('Hidden') },
          { title: 'Delete', visible: true, tintColor: statusError, onPress: end('Deleted') },
        ]}
      >
        <Card contentStyle={styles.card}>
          <Typography weight="semibold">Global growth</Typography>
        </Card>
      </ContextMenuModal>
      <LoadingOverlay visible={shown === 'loading'} title="Creating your portfolio" />
      {shown === 'date' && (
        <DatePicker
          value={new Date(2026, 0, 15)}
          maximumDate={new Date(2026, 11, 31)}
          onSelect={(date) => end(formatDate(date.toISOString()))()}
          onDismiss={end('No date')}
        />
      )}
    </>
  )
}
