/*
 * Draws the password prompt that several screens can share, and keeps no state itself: the caller
 * owns the form and the request, and both the keyboard's go key and the button call `onConfirm`.
 */
import type { Control } from 'react-hook-form'
import { StyleSheet } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading } from '@/ui'
import { PasswordField } from '../auth/login/PasswordField'

interface PasswordCheckProps {
  /** What the password is asked for. */
  text: string
  /**
   * Comes from the caller's form, whose only field is `password`.
   */
  control: Control<{ password: string }>
  /**
   * While true, the button shows that it is loading and can't be pressed.
   */
  isFetching: boolean
  onConfirm: () => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: grid * 4 } })

/** The body and the footer of a screen that asks for the password again. */
export const PasswordCheck = ({ text, control, isFetching, onConfirm }: PasswordCheckProps) => (
  <>
    <Content scrollable style={styles.page}>
      <Heading align="center">Confirm your identity</Heading>
      <Typography align="center">{text}</Typography>
      <PasswordField control={control} returnKeyType="go" onSubmitEditing={onConfirm} />
    </Content>
    <Footer type="paper">
      <Button title="Confirm" block loading={isFetching} disabled={isFetching} onPress={onConfirm} />
    </Footer>
  </>
)
