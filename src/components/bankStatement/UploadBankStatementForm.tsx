/*
 * Shows which bank account needs proof, takes a photo or a file as its statement, and lets the
 * client go on once that is uploaded. The Upload button presents the photo sheet, which hands the
 * picked item to the hook's uploadStatement. The hook's status then comes back to drive both
 * UploadStatus and the Continue button. Continue sends nothing itself: it only calls onSubmit, as
 * the upload is over by then.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import type { BottomSheetHandle } from '../../sheets/bottomSheet/createSheetControl'
import { PhotoActionSheet } from '../../sheets/photo/PhotoActionSheet'
import { Button } from '../../ui/Button'
import { Content } from '../../ui/Content'
import { Footer } from '../../ui/Footer'
import { Heading } from '../../ui/Heading'
import { Logo } from '../../ui/Logo'
import { Picture } from '../../ui/Picture'
import { UploadStatus } from '../../ui/UploadStatus'
import type { StatementUpload } from './useUploadBankStatementForm'
import { useUploadBankStatementForm } from './useUploadBankStatementForm'

/**
 * The form uses title and onSubmit itself and gives all the other props to the hook.
 */
type UploadBankStatementFormProps = StatementUpload & { title: string; onSubmit: () => unknown }

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { padding: margin, gap: grid * 6 },
    box: {
      alignItems: 'center',
      gap: margin,
      padding: margin,
      borderWidth: 1,
      borderRadius: grid * 3,
      borderColor: colors.border,
    },
    caption: { color: colors.contentOnBackgroundPrimary },
    picture: { width: grid * 18, height: grid * 18 },
    upload: { alignSelf: 'center' },
  })

/** Proves a bank account by a statement. Needs a `key` for each account, or the last upload status stays. */
export const UploadBankStatementForm = ({ title, onSubmit, ...upload }: UploadBankStatementFormProps) => {
  // What is left in status is spread into UploadStatus, so a field added to the hook's result
  // reaches that component too. Continue follows isUploaded: it is enabled at once for an account
  // that already has a statement, and disabled again while another upload runs or after it fails.
  const { uploadStatement, ...status } = useUploadBankStatementForm(upload)
  const styles = useStyleSheet(styleSheetCreator)
  const sheetRef = useRef<BottomSheetHandle>(null)
  // Without an account the form still draws, with no logo and an empty account number. A bank
  // titled "Other" is shown by its sort code, because that title wouldn't tell the client which
  // account is meant.
  const { bank, sort_code, account_number = '' } = upload.account ?? {}
  return (
    <>
      <Content scrollable style={styles.page}>
        <Heading align="center">{title}</Heading>
        <View style={styles.box}>
          <Typography size={20} align="center" style={styles.caption}>
            Upload bank statement
          </Typography>
          {bank?.logo_uri ? <Logo uri={bank.logo_uri} size={36} /> : null}
          <View>
            <Typography size={14} weight="semibold" align="center">
              {bank?.title === 'Other' ? `Sort code: ${sort_code}` : bank?.title}
            </Typography>
            <Typography size={14} weight="semibold" align="center">
              {`Account number: ${account_number}`}
            </Typography>
          </View>
          <Typography size={14} align="center">
            Bank documents must show your name, current address, account number + sort code and be from within
            the last 3 months. We can accept downloaded PDF copies, screenshots or photographs of paper
            statements.
          </Typography>
          <UploadStatus {...status}>
            <Picture
              source="screens.flows.registration.bankStatement.phone"
              contentFit="contain"
              style={styles.picture}
            />
          </UploadStatus>
          <Button
            title="Upload"
            type="outline"
            size="small"
            onPress={() => sheetRef.current?.present()}
            style={styles.upload}
          />
        </View>
      </Content>
      <Footer>
        <Button title="Continue" block disabled={!status.isUploaded} onPress={onSubmit} />
      </Footer>
      <PhotoActionSheet ref={sheetRef} uploadFileEnabled onPhoto={uploadStatement} />
    </>
  )
}
