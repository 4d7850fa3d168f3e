/*
 * Binds one text input to the `promocode` value of the form whose `control` the caller passes in,
 * with a rule that refuses an empty value.
 */
import type { Control } from 'react-hook-form'
import { InputField, useTextField } from '@/fields'
import type { PromocodeForm } from './useEnterPromocodeSheet'

const rules = { required: 'Promo code can’t be empty' }

export const PromocodeField = ({ control }: { control: Control<PromocodeForm> }) => {
  const field = useTextField({ name: 'promocode', control, rules })
  return (
    <InputField {...field} label="Promo code" autoCorrect={false} inBottomSheet testID="promocode-field" />
  )
}
