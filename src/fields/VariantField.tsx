import type { ComponentProps } from 'react'
import { useRef } from 'react'
import { Keyboard } from 'react-native'
import type { BottomSheetHandle } from '../sheets/bottomSheet/createSheetControl'
import type { Variant } from '../sheets/choice/VariantsSheet'
import { VariantsSheet } from '../sheets/choice/VariantsSheet'
import { SelectField } from './SelectField'

type VariantFieldProps<Item extends Variant> = Omit<
  ComponentProps<typeof SelectField>,
  'value' | 'onPress'
> & {
  variants: readonly Item[]
  chosenId?: Variant['id'] | null
  onSelect: (id: Item['id']) => void
  sheetProps?: Pick<ComponentProps<typeof VariantsSheet>, 'title' | 'rightPartText' | 'height'>
}

/** Shows one of a few named choices, and opens the sheet that picks another. */
export const VariantField = <Item extends Variant>({
  variants,
  chosenId,
  onSelect,
  sheetProps,
  ...rest
}: VariantFieldProps<Item>) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  /** The sheet may have opened together with the press that has locked the field. */
  const handleSelect = ({ id }: Item) => {
    if (rest.editable !== false) onSelect(id)
  }
  const handlePress = () => {
    Keyboard.dismiss()
    sheetRef.current?.present()
  }
  return (
    <>
      <SelectField
        {...rest}
        value={variants.find(({ id }) => id === chosenId)?.name ?? ''}
        onPress={handlePress}
      />
      <VariantsSheet ref={sheetRef} {...sheetProps} variants={variants} onSelect={handleSelect} />
    </>
  )
}
