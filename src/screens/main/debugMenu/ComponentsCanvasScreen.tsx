import type { ComponentType } from 'react'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { InputFieldProps } from '@/fields'
import { InputField, MoneyInputField, SelectField } from '@/fields'
import { Metrics } from '@/theme'
import { Content, Layout } from '@/ui'

const { margin } = Metrics

const styles = StyleSheet.create({ content: { gap: margin, padding: margin } })

type Sample = Pick<InputFieldProps, 'size' | 'label' | 'disabled'> & {
  Field: ComponentType<
    Pick<InputFieldProps, 'size' | 'label' | 'disabled' | 'onChangeText'> & { value: string }
  >
  start?: string
}

const samples: Sample[] = [
  { Field: MoneyInputField, size: 'big' },
  { Field: MoneyInputField, size: 'big', disabled: true, start: '1000' },
  { Field: InputField, label: 'Label' },
  { Field: InputField, label: 'Label', disabled: true, start: 'Value' },
  { Field: MoneyInputField, label: 'Label' },
  { Field: MoneyInputField, label: 'Label', disabled: true, start: '1000' },
  { Field: InputField, label: 'Label', start: 'Value' },
]

const SampleField = ({ Field, start = '', ...rest }: Sample) => {
  const [value, setValue] = useState(start)
  return <Field {...rest} value={value} onChangeText={setValue} />
}

/** Form fields in their states. */
export const ComponentsCanvasScreen = () => (
  <Layout keyboard>
    <Content scrollable style={styles.content}>
      {samples.map((sample, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <SampleField key={place} {...sample} />
      ))}
      <SelectField label="Label" value="Value" />
    </Content>
  </Layout>
)
