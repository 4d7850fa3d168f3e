/*
 * One centred line of small print with two links, whose handlers come from the shared links hook.
 * The spaces around the joining words stand inside strings, since JSX drops whitespace at line
 * breaks.
 */
import { useBrimvaleLinks } from '@/sheets'
import { Typography } from '@/theme'
import { TextLink } from '@/ui'

/** What the client agrees to with an order. */
export const TermsLine = () => {
  const { handlePressOnTerms, handlePressOnOrderExecutionPolicy } = useBrimvaleLinks()
  return (
    <Typography size={12} align="center">
      <TextLink size={12} onPress={handlePressOnTerms}>
        {'Terms & Conditions'}
      </TextLink>
      {' and '}
      <TextLink size={12} onPress={handlePressOnOrderExecutionPolicy}>
        Order Execution Policy
      </TextLink>
      {' apply'}
    </Typography>
  )
}
