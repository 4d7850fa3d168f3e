/*
 * Lets the client pick a provider for whichever form passes its `control` and a field's `name`.
 * The form holds just the provider's id, and the name shown is looked up in `providers` on each
 * render. Picking a row in the search sheet writes the new id to the form, which brings the new
 * name into the field.
 */
import { useRef } from 'react'
import type { Control, FieldPath, FieldValues } from 'react-hook-form'
import { useController } from 'react-hook-form'
import { View } from 'react-native'
import type { TransferProvider } from '@/api'
import { SelectField } from '@/fields'
import type { BottomSheetHandle } from '@/sheets'
import { SearchSheet, TextRow, textRowHeight } from '@/sheets'
import { FieldMessage } from '../form/FieldMessage'
import { findProvider, searchProviders } from './providerRules'

interface ProviderFieldProps<Form extends FieldValues> {
  control: Control<Form>
  /**
   * Must lead to a provider's id: the value is looked up as one, and a pick replaces it with
   * another.
   */
  name: FieldPath<Form>
  label: string
  /** Of the search. */
  placeholder: string
  providers: TransferProvider[]
}

/**
 * Serves as both the list key and the row's test ID, such as 'provider-12', so a new prefix
 * changes both.
 */
const getKey = ({ id }: TransferProvider) => `provider-${id}`

/** Shows where the money comes from, and opens the sheet that picks another provider. */
export const ProviderField = <Form extends FieldValues>({
  control,
  name,
  label,
  placeholder,
  providers,
}: ProviderFieldProps<Form>) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const {
    field: { value, onChange },
    fieldState: { error },
  } = useController({ control, name })
  // Empty for null and for an id that the list lacks. It is also the sheet's initial query, so the
  // search starts from the chosen name or from nothing.
  const chosenName = findProvider(providers, value)?.name ?? ''
  return (
    <View>
      <SelectField
        label={label}
        value={chosenName}
        isError={Boolean(error)}
        onPress={() => sheetRef.current?.present()}
      />
      <FieldMessage control={control} name={name} />
      <SearchSheet<TransferProvider>
        ref={sheetRef}
        autoReset
        placeholder={placeholder}
        filter={(query) => searchProviders(providers, query)}
        initialSearchQuery={chosenName}
        onSelect={({ id }) => onChange(id)}
        searchResultsListProps={{
          rowHeight: textRowHeight,
          keyExtractor: getKey,
          renderItem: ({ item }) => <TextRow text={item.name ?? ''} testID={getKey(item)} />,
        }}
      />
    </View>
  )
}
