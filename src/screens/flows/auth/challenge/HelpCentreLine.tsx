/*
 * Joins a sentence and a pressable link in one text, so that they wrap together. The caller's
 * typography props come last and can replace the centring, as the notification help does.
 */
import { useBrimvaleLinks } from '@/sheets'
import type { TypographyProps } from '@/theme'
import { Typography } from '@/theme'
import { TextLink } from '@/ui'

type HelpCentreLineProps = TypographyProps & { text: string; link?: string }

/** A sentence that ends with the way to the help centre. */
export const HelpCentreLine = ({ text, link = 'Help Centre.', ...rest }: HelpCentreLineProps) => {
  const { handleHelpCentreAsync } = useBrimvaleLinks()
  return (
    <Typography align="center" {...rest}>
      {`${text} `}
      <TextLink size={16} onPress={handleHelpCentreAsync}>
        {link}
      </TextLink>
    </Typography>
  )
}
