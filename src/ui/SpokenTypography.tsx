import type { Priority } from '@/device'
import { useAnnouncement } from '@/device'
import type { TypographyProps } from '@/theme'
import { Typography } from '@/theme'

type SpokenTypographyProps = Omit<TypographyProps, 'children'> & {
  children?: string
  priority?: Priority
}

/** Screen readers say the text when it comes, and whenever it changes. */
export const SpokenTypography = ({ children, priority, ...rest }: SpokenTypographyProps) => {
  useAnnouncement(children, priority)
  return (
    <Typography role="status" {...rest}>
      {children}
    </Typography>
  )
}
