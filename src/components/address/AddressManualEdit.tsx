/*
 * Lets the client type an address line by line while the owner keeps the address itself. Each
 * keystroke goes two ways: into the form, which holds the text and its error, and to the owner as
 * a change of that one line. The country is not part of the form: it is read from `address` at
 * every render, so a choice shows only once the owner has passed it back.
 */
import type { Control } from 'react-hook-form'
import { useForm } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/hooks'
import type { AddressFields } from '@/services'
import { hasTaxResidenceFromUKTerritory } from '@/services'
import { getCountry } from '@/store'
import { Metrics } from '@/theme'
import { CountryField } from '../../fields/CountryField'
import type { InputFieldProps } from '../../fields/inputField/InputField'
import { InputField } from '../../fields/inputField/InputField'
import { useInputErrorClear } from '../../fields/inputField/useInputErrorClear'
import { useTextField } from '../../fields/useTextField'

type Lines = Pick<AddressFields, 'street' | 'street2' | 'city' | 'postcode'>

interface AddressManualEditProps {
  /** The fields take their first texts from here, and follow no later change. */
  address: AddressFields
  /** Gets each change that the client makes, right or wrong: the owner judges the whole. */
  onSelectAddress: (change: Partial<AddressFields>) => void
  /**
   * Adds no more than a hint under the country; a refused country is still handed to the owner.
   */
  requireUKAddress?: boolean
}

type LineFieldProps = Omit<InputFieldProps, 'onChange'> & {
  control: Control<Lines>
  name: keyof Lines
  /** What the client reads when they leave it empty. */
  required?: string
  onChange: (change: Partial<Lines>) => void
}

const styles = StyleSheet.create({ form: { gap: Metrics.margin } })

/**
 * Props given by the caller come after those of the form field and win over them, but autoCorrect
 * and the text handler come last and can't be replaced.
 */
const LineField = ({ control, name, required, onChange, ...rest }: LineFieldProps) => {
  const { onChangeText, ...field } = useTextField({ control, name, rules: { required } })
  const handleChangeText = (text: string) => {
    onChangeText(text)
    // Typing "Leeds" into the city sends `{ city: 'Leeds' }`, so the owner can lay it over the
    // address without touching the other lines.
    onChange({ [name]: text })
  }
  return <InputField {...field} {...rest} autoCorrect={false} onChangeText={handleChangeText} />
}

/** An address typed line by line. */
export const AddressManualEdit = ({
  address,
  onSelectAddress,
  requireUKAddress = false,
}: AddressManualEditProps) => {
  const { street, street2, city, postcode, country } = address
  // Another address needs a new mount, which AddressEditor brings about by changing the `key`.
  // With 'onBlur', an empty required line is first reported when the client leaves it, not while
  // they type.
  const { control, clearErrors } = useForm<Lines>({
    defaultValues: { street, street2, city, postcode },
    mode: 'onBlur',
  })
  // The second line has no rule that could fail, so it is not listed.
  useInputErrorClear({ fields: ['street', 'city', 'postcode'], control, clearErrors })
  // A country that the store does not find is never refused, so the hint does not appear before a
  // known one is chosen.
  const isKnown = useAppSelector((state) => Boolean(getCountry(state, country)))
  const isRefused = requireUKAddress && isKnown && !hasTaxResidenceFromUKTerritory(country)
  const line = { control, onChange: onSelectAddress }
  return (
    <View style={styles.form}>
      <LineField {...line} name="street" label="Address 1st line" required="Address can't be empty" />
      <LineField {...line} name="street2" label="Address 2nd line" hintText="Optional" />
      <LineField {...line} name="city" label="City" required="City can’t be empty" />
      <LineField
        {...line}
        name="postcode"
        label="Postcode"
        required="Postcode can’t be empty"
        autoCapitalize="characters"
      />
      <CountryField
        label="Country"
        searchesChosen
        countryId={country}
        hintText={isRefused ? 'You must be a UK resident to open an account with Brimvale' : undefined}
        onSelectCountry={({ country_id }) => onSelectAddress({ country: country_id })}
      />
    </View>
  )
}
