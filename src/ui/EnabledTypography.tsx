import { Typography, useTheme } from '@/theme'

type EnabledTypographyProps = { enabled?: boolean; textOn?: string; textOff?: string; size?: number }

export const EnabledTypography = ({
  enabled,
  textOn = 'ON',
  textOff = 'OFF',
  size = 12,
}: EnabledTypographyProps) => {
  const { colors } = useTheme().theme
  return (
    <Typography
      size={size}
      lineHeight="small"
      style={{ color: enabled ? colors.secondary : colors.contentOnBackgroundMinor }}
    >
      {enabled ? textOn : textOff}
    </Typography>
  )
}
