/*
 * Lays out the form fields and the bare inputs in their variants, most of them editable. A small
 * hook keeps the texts in one record and hands each field its value, change handler and test id
 * under a name, so typing in one leaves the others alone. The percentage has a state of its own
 * because it is a number, and the disabled and pressable examples carry fixed values.
 */
import { useState } from 'react'
import {
  EmailInputField,
  InputField,
  InternationalPhoneInputField,
  MoneyInputField,
  PasswordInputField,
  PercentField,
  PressableField,
  SearchField,
  SelectField,
} from '@/fields'
import { DateInput, Input, InputHelperText, InputLabel, MoneyInput, PhoneInput, PressableInput } from '@/ui'
import { Group } from './Group'
import { Row } from './Row'

/**
 * For the fields that are pressed rather than typed in; they would open a picker, and none is
 * attached here.
 */
const nothing = () => {}

/** One text for each field, so that all of them can be tried. */
const useTexts = () => {
  // Only two names start with a text; the others appear in the record once something is typed. Two
  // fields bound to the same name would mirror each other.
  const [texts, setTexts] = useState<Record<string, string>>({ phone: '+447700900456', filled: 'Anna' })
  return (name: string) => ({
    value: texts[name] ?? '',
    // Builds on the latest record and replaces one key, so changes to two fields in the same
    // render don't overwrite each other. Typing Bo into the field named empty gives phone, filled
    // and empty: 'Bo'.
    onChangeText: (text: string) => setTexts((all) => ({ ...all, [name]: text })),
    testID: `field-${name}`,
  })
}

/**
 * Where a field spreads bind after its own props, the value, handler and testID from bind win over
 * props of the same name written before it.
 */
export const FieldStates = () => {
  const bind = useTexts()
  const [percent, setPercent] = useState(33.4)
  return (
    <>
      <Group title="InputField: empty, filled, hint, error, disabled, several lines">
        <InputField label="First name" {...bind('empty')} />
        <InputField label="First name" hintText="As on your passport" {...bind('filled')} />
        <InputField label="First name" isError errorText="Required" {...bind('wrong')} />
        <InputField label="First name" disabled value="Anna" />
        <InputField label="Message" multiline {...bind('message')} />
      </Group>
      <Group title="MoneyInputField: whole pounds, with pence, big">
        <MoneyInputField label="Amount" {...bind('pounds')} />
        <MoneyInputField label="Amount" isFloat {...bind('pence')} />
        <MoneyInputField size="big" isFloat {...bind('big')} />
      </Group>
      <Group title="Special fields">
        <EmailInputField label="E-mail" {...bind('email')} />
        <PasswordInputField label="Password" {...bind('password')} />
        <InternationalPhoneInputField label="Phone" {...bind('phone')} />
        <SelectField label="Country" value="United Kingdom" onPress={nothing} />
        <PressableField label="Date" value="01/02/2026" onPress={nothing} />
        <SearchField {...bind('search')} />
        <Row>
          <PercentField accessibilityLabel="Weight" value={percent} onChange={setPercent} />
        </Row>
      </Group>
      <Group title="Input: small, big, error, disabled, money, phone, date">
        <InputLabel title="Reference" />
        <Input placeholder="Reference" {...bind('small')} />
        <Input size="big" placeholder="Reference" {...bind('large')} />
        <Input error {...bind('refused')} />
        <InputHelperText title="Invalid reference" error />
        <Input disabled value="BV-4471" />
        <MoneyInput size="important" isFloat {...bind('important')} />
        <PhoneInput placeholder="Phone" {...bind('national')} />
        <DateInput {...bind('date')} />
        <PressableInput placeholder="Choose" onPress={nothing} />
      </Group>
    </>
  )
}
