import type { ComponentProps } from 'react'
import { Outcome } from '@/components'
import { Typography } from '@/theme'

/** What each step of a cancellation has to say; its explanation is smaller than an outcome's. */
export const CancellationMessage = ({ children, ...rest }: ComponentProps<typeof Outcome>) => (
  <Outcome {...rest}>
    {children && (
      <Typography size={14} align="center">
        {children}
      </Typography>
    )}
  </Outcome>
)
