import type { ReactNode } from 'react'
import { useEffect, useRef } from 'react'
import type { Control, FieldValues } from 'react-hook-form'
import { useFormState } from 'react-hook-form'
import type { Text } from 'react-native'
import { StyleSheet } from 'react-native'
import { focus } from '@/device'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { getFirstFault } from './toResolver'

interface FieldMessageProps<Form extends FieldValues> {
  control: Control<Form>
  name: keyof Form & string
  /** Gives the message to screen readers only, because the field's look already shows the fault. */
  isUnseen?: boolean
  /** Stands in place of the message. */
  children?: ReactNode
}

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    message: { marginVertical: Metrics.grid, color: colors.statusError },
    unseen: { height: 1 },
  })

/** What is wrong with a field. After a failed Submit a screen reader lands on the form's first one. */
export const FieldMessage = <Form extends FieldValues>({
  control,
  name,
  isUnseen = false,
  children,
}: FieldMessageProps<Form>) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { errors, submitCount } = useFormState({ control })
  const message = errors[name]?.message as string | undefined
  const isFirst = getFirstFault(errors) === name

  const text = useRef<Text>(null)
  const seenCount = useRef(submitCount)
  useEffect(() => {
    if (isFirst && submitCount !== seenCount.current) focus.moveTo(text.current)
    seenCount.current = submitCount
  }, [submitCount])

  if (!message) return null
  if (isUnseen) return <Typography ref={text} accessibilityLabel={message} style={styles.unseen} />
  return (
    <Typography ref={text} size={14} lineHeight="small" style={styles.message}>
      {children ?? message}
    </Typography>
  )
}
