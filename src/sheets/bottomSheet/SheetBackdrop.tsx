import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import { BottomSheetBackdrop } from '@gorhom/bottom-sheet'
import { View } from 'react-native'
import { useTheme } from '@/theme'
import { useBottomSheetStyles } from './useBottomSheetStyles'

const Backdrop = ({ closes, ...rest }: BottomSheetBackdropProps & { closes: boolean }) => {
  const { theme } = useTheme()
  const { overlay } = useBottomSheetStyles()
  return (
    <BottomSheetBackdrop
      {...rest}
      accessible={closes}
      accessibilityLabel="Close"
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={theme.isDark ? 0.8 : 0.5}
      pressBehavior={closes ? 'close' : 'none'}
    >
      <View style={overlay} />
    </BottomSheetBackdrop>
  )
}

// Two components, not one built for each sheet: a new one would lose its animation.
export const ClosingBackdrop = (props: BottomSheetBackdropProps) => <Backdrop {...props} closes />
export const FixedBackdrop = (props: BottomSheetBackdropProps) => <Backdrop {...props} closes={false} />
