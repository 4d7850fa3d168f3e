import { StyleSheet } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Content, Heading } from '@/ui'
import type { StepProps } from '../StepProps'
import { DocumentType } from './DocumentType'
import { useChooseDocumentType } from './useChooseDocumentType'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { padding: margin, paddingTop: grid * 6, gap: margin },
  first: { marginTop: grid * 2 },
})

export const ChooseDocumentType = (props: StepProps) => {
  const { handleContinue } = useChooseDocumentType(props)
  return (
    <Content scrollable style={styles.page}>
      <Heading size={32}>Choose your document</Heading>
      <Typography>It must be an official photo ID</Typography>
      <DocumentType
        title="Passport"
        description="Face photo page"
        style={styles.first}
        onPress={() => handleContinue('passport')}
      />
      <DocumentType
        title="Driving licence"
        description="Front and back"
        onPress={() => handleContinue('driving_licence')}
      />
    </Content>
  )
}
