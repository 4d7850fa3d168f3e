/*
 * Starts the sign-up by asking for an e-mail address, beside a list of the conditions a client
 * must meet and a warning of risk. The hook owns the form; its control ties the field to it, and
 * its submit leads on to the next step. The conditions are for reading only: nothing here checks
 * them.
 */
import { StyleSheet, View } from 'react-native'
import { useBrimvaleLinks } from '@/sheets'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button, Content, Footer, Heading, Layout, UnderlinedLink, UnorderedTypography } from '@/ui'
import { EmailField } from '../EmailField'
import { useCreateAccountScreen } from './useCreateAccountScreen'

const { grid, margin } = Metrics

/**
 * The texts also serve as React keys of their rows, so no two may be the same.
 */
const conditions = ['18+', 'UK resident', 'UK tax resident (to open an ISA account)']

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    page: { padding: margin, gap: margin },
    conditions: {
      padding: margin,
      gap: grid,
      borderWidth: 1,
      borderRadius: grid * 2.5,
      borderColor: colors.border,
    },
  })

export const CreateAccountScreen = () => {
  const styles = useStyleSheet(styleSheetCreator)
  // One submit serves both the Continue button and the keyboard's key, so the two share the form's
  // checks and the guard against a double press.
  const { control, submit } = useCreateAccountScreen()
  const { handlePressOnRiskDisclosure } = useBrimvaleLinks()
  return (
    <Layout keyboard>
      <Content scrollable keyboard style={styles.page}>
        <Heading size={32}>Create an account</Heading>
        <EmailField control={control} label="Email" onSubmitEditing={submit} />
        <View style={styles.conditions}>
          <Typography size={14}>You must be:</Typography>
          {conditions.map((condition) => (
            <UnorderedTypography key={condition} size={14} icon="check">
              {condition}
            </UnorderedTypography>
          ))}
        </View>
      </Content>
      <Footer type="paper">
        <Button title="Continue" block onPress={submit} />
        <Typography size={14} lineHeight="small" align="center">
          With investment, your capital is at{' '}
          <UnderlinedLink lineHeight="small" onPress={handlePressOnRiskDisclosure}>
            risk
          </UnderlinedLink>
          {'.\nETF fees apply.'}
        </Typography>
      </Footer>
    </Layout>
  )
}
