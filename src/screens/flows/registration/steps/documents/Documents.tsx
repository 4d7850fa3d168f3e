import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import type { BottomSheetHandle } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { TextLink } from '@/ui'
import { StepPage } from '../StepPage'
import type { StepProps } from '../StepProps'
import { DocumentPanel } from './DocumentPanel'
import { TypesOfProofSheet } from './TypesOfProofSheet'
import type { DocumentField } from './useDocumentsUpload'
import { useDocumentsUpload } from './useDocumentsUpload'

const styles = StyleSheet.create({ page: { gap: Metrics.margin } })

/** Asks for three photos, which Brimvale's staff check where the identity service is switched off. */
export const Documents = ({ onSubmit, onValidationStatusChange }: StepProps) => {
  const { uploadDocumentPhoto, isDocumentPhotoUploaded, isDocumentPhotoUploading, isValid } =
    useDocumentsUpload({ onValidationStatusChange })
  const sheetRef = useRef<BottomSheetHandle>(null)
  const getUpload = (field: DocumentField) => ({
    testID: field,
    isUploading: isDocumentPhotoUploading(field),
    isUploaded: isDocumentPhotoUploaded(field),
    onPhoto: (uri: string) => uploadDocumentPhoto(field, uri),
  })
  return (
    <StepPage title="Proof of identity" canContinue={isValid} onContinue={onSubmit}>
      <View style={styles.page}>
        <Typography>
          We were not able to verify your identity automatically, please upload the following documents:
        </Typography>
        <DocumentPanel
          {...getUpload('document_selfie')}
          title="1. Selfie with Passport or Driving Licence (Full or Provisional)"
          description="Portrait photograph of you holding your passport or the front of your driving licence"
          picture="screens.flows.registration.documents.selfie"
        />
        <DocumentPanel
          {...getUpload('document_passport')}
          title="2. Passport biodata page or front of driving licence (Full or Provisional)"
          description="Close-up photograph of the biodata page of your passport or the front of your driving licence."
          picture="screens.flows.registration.documents.passport"
        />
        <DocumentPanel
          {...getUpload('document_bill')}
          title="3. Proof of residential address "
          description={
            <Typography size={14}>
              Recent bill or statement, clearly showing your residential address. The letter must be no more
              than three months old.{' '}
              <TextLink onPress={() => sheetRef.current?.present()}>Types of proof</TextLink>
            </Typography>
          }
          picture="screens.flows.registration.documents.address"
        />
      </View>
      <TypesOfProofSheet ref={sheetRef} />
    </StepPage>
  )
}
