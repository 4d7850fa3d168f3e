import { Platform } from 'react-native'
import { outerButtonRole } from '../ui/outerButtonRole'
import { Touchable } from '../ui/Touchable'
import type { InputFieldProps } from './inputField/InputField'
import { InputField } from './inputField/InputField'
import { describeField, unread } from './wholeField'

type PressableFieldProps = Omit<InputFieldProps, 'onPress' | 'ref'> & { onPress?: () => void }

/** Looks like a text field, opens something. A right icon takes its own presses. */
export const PressableField = ({ onPress, testID, accessibilityLabel, ...rest }: PressableFieldProps) => {
  const { rightIconLabel, onPressRightIcon } = rest
  // An iPhone's screen reader reaches no button inside another.
  const iconAction = Platform.OS === 'ios' ? onPressRightIcon : undefined
  return (
    <Touchable
      {...describeField({ accessibilityLabel, ...rest })}
      accessibilityActions={iconAction && [{ name: 'rightIcon', label: rightIconLabel }]}
      onAccessibilityAction={iconAction}
      role={outerButtonRole}
      onPress={onPress}
      testID={testID}
    >
      <InputField {...rest} {...unread} editable={false} />
    </Touchable>
  )
}
