/*
 * Tries the camera, the gallery picker and the bank statement form. A photo from either source
 * lands in the same state and is drawn in one square, so the newer replaces the older. The camera
 * is opened by a flag that its onClose clears; taking a photo sets only the picture.
 */
import { Image } from 'expo-image'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ClientBankAccount } from '@/api'
import { CameraModal, UploadBankStatementForm } from '@/components'
import { CameraType, keptPhotos } from '@/device'
import { pickFile } from '@/hooks'
import { Metrics } from '@/theme'
import { Button } from '@/ui'
import { Group } from './Group'
import { Row } from './Row'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  photo: { width: grid * 18, height: grid * 18 },
  form: { height: grid * 160, marginHorizontal: -margin },
})

/**
 * Only a few fields are filled in, and the cast makes the type check accept the object as a full
 * account.
 */
const account = {
  id: 3,
  sort_code: '20-20-20',
  account_number: '34567890',
  bank: { title: 'Other' },
} as ClientBankAccount

export const PhotoStates = () => {
  const [isCameraVisible, setIsCameraVisible] = useState(false)
  const [photo, setPhoto] = useState<string>()
  // The photo goes through storage instead of being shown from its first uri: what keep returns is
  // passed to load, and the result is displayed. This tries both calls with each shot.
  const showKept = async (uri: string) => setPhoto(await keptPhotos.load(await keptPhotos.keep(uri)))
  return (
    <>
      <Group title="The front camera, and a square from the gallery">
        <Row>
          <Button title="Selfie" type="outline" size="small" onPress={() => setIsCameraVisible(true)} />
          <Button
            title="Square"
            type="outline"
            size="small"
            onPress={async () => setPhoto(await pickFile('squareImage'))}
          />
          {photo ? (
            <Image source={photo} accessibilityLabel="The photo" contentFit="contain" style={styles.photo} />
          ) : null}
        </Row>
      </Group>
      <Group title="A bank statement; nobody is signed in here, so the platform refuses it">
        <View style={styles.form}>
          <UploadBankStatementForm
            title="We need help verifying your bank account details"
            account={account}
            onSubmit={() => {}}
          />
        </View>
      </Group>
      <CameraModal
        isVisible={isCameraVisible}
        type={CameraType.front}
        label="Keep your face within the oval"
        onClose={() => setIsCameraVisible(false)}
        onTakePhoto={showKept}
      />
    </>
  )
}
