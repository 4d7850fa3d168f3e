/*
 * Lets the client give the portfolio another name, in a bottom sheet with one field and a "Change"
 * button in its footer. useChangePortfolioTitle owns the form and the sheet's handle; this code
 * ties its control to the field and its handleChange to the button. The field's rules are checked
 * on submit, so a refused name never reaches runOption.
 */
import type { Ref } from 'react'
import type { Control } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import type { Portfolio } from '@/api'
import { InputField, useTextField } from '@/fields'
import type { BottomSheetHandle } from '@/sheets'
import { BottomSheet } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Footer } from '@/ui'
import type { TitleForm } from './useChangePortfolioTitle'
import { useChangePortfolioTitle } from './useChangePortfolioTitle'

const styles = StyleSheet.create({ body: { padding: Metrics.margin } })

/**
 * Kept outside the component, so the same object is passed on every render.
 */
const rules = {
  required: 'Portfolio name can’t be empty',
  maxLength: { value: 30, message: 'Name must be less than 30 characters' },
}

const TitleField = ({ control }: { control: Control<TitleForm> }) => {
  const field = useTextField({ name: 'title', control, rules })
  return <InputField {...field} label="Portfolio name" inBottomSheet />
}

interface ChangePortfolioTitleSheetProps {
  ref?: Ref<BottomSheetHandle>
  portfolio: Portfolio
  /** Shows on the page, once the sheet has closed, that the name is being changed. */
  runOption: (choose: () => unknown) => unknown
}

export const ChangePortfolioTitleSheet = ({ ref, portfolio, runOption }: ChangePortfolioTitleSheetProps) => {
  // The ref goes through the hook, which needs the handle itself to fill in the field and to
  // dismiss the sheet.
  const { sheetRef, control, handleChange } = useChangePortfolioTitle(portfolio, ref, runOption)
  return (
    <BottomSheet
      ref={sheetRef}
      headerProps={{ title: 'Edit portfolio name', hasCancel: true }}
      footer={
        <Footer type="paper">
          <Button title="Change" block onPress={handleChange} />
        </Footer>
      }
    >
      <View style={styles.body}>
        <TitleField control={control} />
      </View>
    </BottomSheet>
  )
}
