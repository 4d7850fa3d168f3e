/*
 * Renders a step's text in small type, followed by a space and an underlined link only when a link
 * is given.
 */
import { Typography } from '@/theme'
import { UnderlinedLink } from '@/ui'

interface StepTextProps {
  text?: string
  linkTitle?: string
  /** Opens the article that says more. */
  link?: () => unknown
}

export const StepText = ({ text, linkTitle = 'Learn more', link }: StepTextProps) => (
  <Typography size={14}>
    {text}
    {link && ' '}
    {link && <UnderlinedLink onPress={() => link()}>{linkTitle}</UnderlinedLink>}
  </Typography>
)
