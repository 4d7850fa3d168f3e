import type { ReactNode } from 'react'
import { useController } from 'react-hook-form'
import { StyleSheet, View } from 'react-native'
import { RadioField } from '@/fields'
import { Metrics, Typography } from '@/theme'
import { TextLink } from '@/ui'
import { FieldMessage } from '../form/FieldMessage'
import { Question } from '../form/Question'
import type { SIPPFieldProps } from './sippForm'

const styles = StyleSheet.create({
  option: { alignItems: 'flex-start' },
  texts: { flex: 1, marginLeft: Metrics.grid * 2 },
})

const Explained = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.texts}>
    <Typography size={14} weight="semibold">
      {title}
    </Typography>
    {children}
  </View>
)

/** Whether the ETFs move as they are. */
export const TransferTypeField = ({ control, onDetails }: SIPPFieldProps & { onDetails: () => void }) => {
  const {
    field: { value, onChange },
    fieldState: { error },
  } = useController({ control, name: 'asset_transfer_type' })
  const option = { value, onChangeText: onChange, isError: Boolean(error), style: styles.option }
  return (
    <>
      <Question text="Transfer options" size={16}>
        <RadioField {...option} initialValue="IN_SPECIE">
          <Explained title="Transfer your existing ETFs (in-specie)">
            <Typography size={14}>
              Move your existing ETFs to Brimvale without selling them (known as an in-specie transfer). Other
              investments will be sold and transferred as cash. See our{' '}
              <TextLink onPress={onDetails}>ETF</TextLink> range to check which ETFs we accept.
            </Typography>
          </Explained>
        </RadioField>
        <RadioField {...option} initialValue="ENCASH">
          <Explained title="Transfer your pension as cash">
            <Typography size={14}>
              Your current investments will be sold and transferred to Brimvale as cash for you to invest.
            </Typography>
          </Explained>
        </RadioField>
      </Question>
      <FieldMessage control={control} name="asset_transfer_type" />
    </>
  )
}
