/*
 * Lets the client replace the profile picture, showing the current one between the explanation and
 * the Upload button. The picking and sending are done by `useUploadAvatar`.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout } from '@/ui'
import { useUploadAvatar } from './useUploadAvatar'

const { grid, margin } = Metrics

/**
 * The page grows to fill the screen, so short content is centred, and it can still become taller
 * and scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: margin, gap: grid * 2 },
  avatar: { marginVertical: grid * 6 },
  // A row: in a column that doesn't stretch it, a button that grows gets all the height on a phone.
  upload: { flexDirection: 'row', minWidth: grid * 28 },
})

export const UploadAvatarScreen = () => {
  // `isIO` both shows the spinner and blocks Upload, which prevents a second upload meanwhile.
  // Continue stays active throughout.
  const { isIO, uploadAvatar, handleContinue } = useUploadAvatar()
  return (
    <Layout>
      <Content scrollable style={styles.page}>
        <Heading align="center">Change your profile picture</Heading>
        <Typography size={14} align="center">
          Upload an image to represent your identity
        </Typography>
        <Avatar size="big" style={styles.avatar} />
        <View style={styles.upload}>
          <Button title="Upload" type="outline" block loading={isIO} disabled={isIO} onPress={uploadAvatar} />
        </View>
      </Content>
      <Footer type="paper">
        <Button title="Continue" block onPress={handleContinue} />
      </Footer>
    </Layout>
  )
}
