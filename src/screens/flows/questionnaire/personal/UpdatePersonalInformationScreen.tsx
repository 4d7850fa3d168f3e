/*
 * Lets the client ask for changes to the personal details: the current ones on top, then a link
 * for a new address and a box for anything else. The hook holds the message and the handlers, and
 * this component only lays them out. Saving sends the message; the address link and "Cancel" leave
 * by other ways.
 */
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import { Metrics, Typography } from '@/theme'
import {
  Button,
  Content,
  Footer,
  HorizontalDelimiter,
  Input,
  Layout,
  TextLink,
  UnorderedTypography,
} from '@/ui'
import { PersonalInformation } from './PersonalInformation'
import { useUpdatePersonalInformationScreen } from './useUpdatePersonalInformationScreen'

const { grid, margin } = Metrics

/**
 * `textAlignVertical` starts the text at the top of the tall box on Android, where it would
 * otherwise be centred.
 */
const styles = StyleSheet.create({
  page: { padding: margin, gap: grid * 5 },
  column: { gap: grid * 3 },
  box: { height: grid * 35, paddingTop: grid * 3, textAlignVertical: 'top' },
})

export const UpdatePersonalInformationScreen = () => {
  // `scrollViewRef` must reach `Content`, because `handleFocus` scrolls through it to bring the
  // box at the page's end into view.
  const {
    isIO,
    scrollViewRef,
    message,
    setMessage,
    handleSave,
    handleFocus,
    handleCancel,
    handleUpdateAddress,
  } = useUpdatePersonalInformationScreen()
  // "Save and continue" needs a message that isn't empty, and both buttons are locked during the
  // sending, so it can't be sent twice or left halfway. The box has several lines, but its return
  // key closes the keyboard instead of adding a line.
  return (
    <Layout keyboard customHeader>
      <Header hasBackButton />
      <Content ref={scrollViewRef} scrollable keyboard style={styles.page}>
        <PersonalInformation />
        <HorizontalDelimiter />
        <View style={styles.column}>
          <Typography weight="semibold">Changes</Typography>
          <UnorderedTypography>
            Moved?{' '}
            <TextLink size={16} onPress={handleUpdateAddress}>
              Update address
            </TextLink>
          </UnorderedTypography>
          <UnorderedTypography>Any changes other than your address? Tell us below:</UnorderedTypography>
          <Input
            accessibilityLabel="Changes"
            multiline
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            value={message}
            onChangeText={setMessage}
            onFocus={handleFocus}
            style={styles.box}
          />
        </View>
      </Content>
      <Footer>
        <Button
          title="Save and continue"
          type="secondary"
          block
          loading={isIO}
          disabled={isIO || message === ''}
          onPress={handleSave}
        />
        <Button title="Cancel" type="outline" block disabled={isIO} onPress={handleCancel} />
      </Footer>
    </Layout>
  )
}
