import { outerButtonRole } from '../ui/outerButtonRole'
import { Touchable } from '../ui/Touchable'
import type { InputFieldProps } from './inputField/InputField'
import { InputField } from './inputField/InputField'

type PressableFieldProps = Omit<InputFieldProps, 'onPress' | 'ref'> & { onPress?: () => void }

/** Looks like a text field, opens something. A right icon takes its own presses. */
export const PressableField = ({ onPress, testID, accessibilityLabel, ...rest }: PressableFieldProps) => {
  const { label, value, placeholder } = rest
  return (
    <Touchable
      accessibilityLabel={[accessibilityLabel ?? label, value || placeholder].filter(Boolean).join(', ')}
      role={outerButtonRole}
      onPress={onPress}
      testID={testID}
    >
      <InputField {...rest} editable={false} />
    </Touchable>
  )
}
