/*
 * A sheet with a form for the name and description of an outline. The hook owns the form, the
 * request and the sheet's ref, while the two fields here join the form by name and bring their own
 * rules. During a save the fields and the button are locked, so what is on display stays what was
 * sent.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { Control } from 'react-hook-form'
import { StyleSheet } from 'react-native'
import { InputField, useTextField } from '@/fields'
import { BottomSheet, useBottomSheetFooter } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Footer } from '@/ui'
import type { OutlineTexts } from '../useSharingPortfolio'
import type { EditPortfolioSharingSheetProps } from './useEditPortfolioSharingSheet'
import { useEditPortfolioSharingSheet } from './useEditPortfolioSharingSheet'

type FieldProps = { control: Control<OutlineTexts>; editable: boolean }

const { margin } = Metrics

const styles = StyleSheet.create({ fields: { padding: margin, gap: margin } })

/**
 * An empty name stops the save. The input takes its own limit from maxLength here, so the rule and
 * the field change together.
 */
const titleRules = {
  required: 'Name can’t be empty',
  maxLength: { value: 30, message: 'Name must be less than 30 characters' },
}

/**
 * There is no required rule, so a client can clear the description and save it empty.
 */
const descriptionRules = {
  maxLength: { value: 1500, message: 'Description must be less than 1500 characters' },
}

const TitleField = ({ control, editable }: FieldProps) => {
  const field = useTextField({ name: 'title', control, rules: titleRules })
  return (
    <InputField
      {...field}
      label="Portfolio name"
      maxLength={titleRules.maxLength.value}
      editable={editable}
      inBottomSheet
    />
  )
}

const DescriptionField = ({ control, editable }: FieldProps) => {
  const field = useTextField({ name: 'description', control, rules: descriptionRules })
  return (
    <InputField
      {...field}
      label="Description"
      maxLength={descriptionRules.maxLength.value}
      editable={editable}
      multiline
      inBottomSheet
    />
  )
}

export const EditPortfolioSharingSheet = (props: EditPortfolioSharingSheetProps) => {
  const { sheetRef, isIO, control, handleConfirm } = useEditPortfolioSharingSheet(props)
  // Used as padding below the fields, so that the last one can be scrolled clear of the footer.
  // For the bottom edge it takes precedence over the general padding of the fields style.
  const { contentMarginBottom } = useBottomSheetFooter()
  return (
    <BottomSheet
      ref={sheetRef}
      headerProps={{ title: 'Portfolio description', hasCancel: true }}
      footer={
        <Footer type="paper">
          <Button title="Save" block loading={isIO} disabled={isIO} onPress={handleConfirm} />
        </Footer>
      }
    >
      <BottomSheetScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.fields, { paddingBottom: contentMarginBottom }]}
      >
        <TitleField control={control} editable={!isIO} />
        <DescriptionField control={control} editable={!isIO} />
      </BottomSheetScrollView>
    </BottomSheet>
  )
}
