import type { RefreshControlProps } from '@/device'
import { RefreshControl as DeviceControl } from '@/device'
import { useTheme } from '@/theme'

/** Refreshes the page that it is given to as `refreshControl`. */
export const RefreshControl = (props: RefreshControlProps) => {
  const { contentOnBackground, cardBackground } = useTheme().theme.colors
  return (
    <DeviceControl
      tintColor={contentOnBackground}
      colors={[contentOnBackground]}
      progressBackgroundColor={cardBackground}
      {...props}
    />
  )
}
