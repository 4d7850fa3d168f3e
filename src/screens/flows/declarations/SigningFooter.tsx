/*
 * Draws the consent row of a declaration without keeping any state: the tick and the busy flag
 * come from the caller, and changes go back through onAgree.
 */
import { View } from 'react-native'
import { CheckboxField } from '@/fields'
import { Button, Footer } from '@/ui'

interface SigningFooterProps {
  label: string
  isAgreed: boolean
  isBusy: boolean
  onAgree: (isAgreed: boolean) => void
  /**
   * The result is ignored, so an async handler fits as well.
   */
  onContinue: () => unknown
}

/** The tick box, and the button that it enables. */
export const SigningFooter = ({ label, isAgreed, isBusy, onAgree, onContinue }: SigningFooterProps) => (
  <Footer type="card">
    <CheckboxField label={label} value={isAgreed} onValueChange={onAgree} />
    <View>
      <Button title="Continue" block disabled={!isAgreed || isBusy} loading={isBusy} onPress={onContinue} />
    </View>
  </Footer>
)
