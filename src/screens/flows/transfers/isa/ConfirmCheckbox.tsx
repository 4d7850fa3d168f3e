/*
 * Ties the form's `is_confirm` value to a tick box with the consent text beside it. The box and
 * the row around it both call `flip`, while the two links in the text have presses of their own.
 * The field's message stands above the row.
 */
import { useController } from 'react-hook-form'
import { Pressable, StyleSheet } from 'react-native'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Checkbox, TextLink, Touchable } from '@/ui'
import { FieldMessage } from '../form/FieldMessage'
import type { ISAFieldProps } from './isaForm'

const { grid } = Metrics

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: grid * 2 },
  label: { flex: 1 },
})

/**
 * Shared by the visible text and the spoken label. The ending with the names of the two documents
 * is written out in both, so a change to one must be made in the other.
 */
const consent =
  'I confirm I have accurately represented my personal information, and have read and agree to the above and'

export const ConfirmCheckbox = ({ control }: ISAFieldProps) => {
  const { handlePressOnTerms, handlePressOnRiskDisclosure } = useBrimvaleLinks()
  const {
    field: { value, onChange },
  } = useController({ control, name: 'is_confirm' })
  // A press on the box gets here once, not twice: the innermost element takes the touch and the
  // row doesn't see it.
  const flip = () => onChange(!value)
  return (
    <>
      <FieldMessage control={control} name="is_confirm" />
      {/* The role is the box's alone: a screen reader couldn't reach links inside a checkbox. */}
      <Pressable accessible={false} tabIndex={-1} onPress={flip} style={styles.row}>
        <Touchable
          accessibilityRole="checkbox"
          accessibilityLabel={`${consent} Terms and Conditions and Risk Disclosure Statement.`}
          accessibilityState={{ checked: value }}
          hitSlop={grid * 2.5}
          onPress={flip}
        >
          <Checkbox checked={value} />
        </Touchable>
        <Typography size={14} style={styles.label}>
          {consent} <TextLink onPress={handlePressOnTerms}>Terms and Conditions</TextLink> and{' '}
          <TextLink onPress={handlePressOnRiskDisclosure}>Risk Disclosure Statement</TextLink>.
        </Typography>
      </Pressable>
    </>
  )
}
