/*
 * Offers two ways to transfer, in specie or as cash, as options over the single form field
 * `asset_transfer_type`. One controller supplies the value, the setter and the error state to
 * both, so choosing one replaces the other. Tapping an explanation sets the same value as its
 * option, while the ETF link inside the first one calls `onDetails`.
 */
import type { ComponentProps, ReactNode } from 'react'
import { useController } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { RadioField } from '@/fields'
import { Metrics, Typography } from '@/theme'
import { TextLink, Touchable, unannounced } from '@/ui'
import { FieldMessage } from '../form/FieldMessage'
import { Question } from '../form/Question'
import type { SIPPFieldProps } from './sippForm'

type OptionProps = Pick<ComponentProps<typeof RadioField<string>>, 'value' | 'isError'> & {
  title: string
  /**
   * What this option stands for, not what is selected at the start: a tap on the cash explanation
   * passes 'ENCASH' to `onChangeText`.
   */
  initialValue: string
  onChangeText: (value: string) => void
  children: ReactNode
}

const { grid } = Metrics

/**
 * The explanation is drawn outside the radio row, so it needs an indent of its own.
 */
const styles = StyleSheet.create({ title: { flex: 1, marginLeft: grid * 2 }, text: { marginLeft: grid * 8 } })

/** The explanation can be tapped too, but lies outside the option, where screen readers can reach its link. */
const Option = ({ title, children, ...option }: OptionProps) => (
  <View>
    <RadioField {...option}>
      <Typography size={14} weight="semibold" style={styles.title}>
        {title}
      </Typography>
    </RadioField>
    <Touchable {...unannounced} onPress={() => option.onChangeText(option.initialValue)} style={styles.text}>
      {children}
    </Touchable>
  </View>
)

/** Whether the ETFs are transferred as they are, or sold first. */
export const TransferTypeField = ({ control, onDetails }: SIPPFieldProps & { onDetails: () => void }) => {
  const {
    field: { value, onChange },
    fieldState: { error },
  } = useController({ control, name: 'asset_transfer_type' })
  // Spread into both options. Before a choice the value is null, which equals neither 'IN_SPECIE'
  // nor 'ENCASH', and validation refuses it.
  const option = { value, onChangeText: onChange, isError: Boolean(error) }
  return (
    <>
      <Question text="Transfer options" size={16}>
        <Option {...option} initialValue="IN_SPECIE" title="Transfer your existing ETFs (in-specie)">
          <Typography size={14}>
            Move your existing ETFs to Brimvale without selling them (known as an in-specie transfer). Other
            investments will be sold and transferred as cash. See our{' '}
            <TextLink onPress={onDetails}>ETF</TextLink> range to check which ETFs we accept.
          </Typography>
        </Option>
        <Option {...option} initialValue="ENCASH" title="Transfer your pension as cash">
          <Typography size={14}>
            Your current investments will be sold and transferred to Brimvale as cash for you to invest.
          </Typography>
        </Option>
      </Question>
      <FieldMessage control={control} name="asset_transfer_type" />
    </>
  )
}
