import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet'
import { BottomSheetBackdrop, useBottomSheet } from '@gorhom/bottom-sheet'
import { Pressable, View } from 'react-native'
import { useTheme } from '@/theme'
import { keepFocus } from '../../ui/keepFocus'
import { useBottomSheetStyles } from './useBottomSheetStyles'

const Backdrop = ({ closes, ...rest }: BottomSheetBackdropProps & { closes: boolean }) => {
  const { theme } = useTheme()
  const { overlay } = useBottomSheetStyles()
  const { close } = useBottomSheet()
  return (
    <BottomSheetBackdrop
      {...rest}
      accessible={false}
      accessibilityRole="none"
      accessibilityLabel=""
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={theme.isDark ? 0.8 : 0.5}
      // The package's own press is a gesture of the phone. The app can't hold that back from a sheet that nobody has
      // seen yet.
      pressBehavior="none"
    >
      {closes ? (
        <Pressable
          {...keepFocus}
          accessibilityRole="button"
          accessibilityLabel="Close"
          onPress={() => close()}
          style={overlay}
        />
      ) : (
        <View style={overlay} />
      )}
    </BottomSheetBackdrop>
  )
}

// Two components, not one built for each sheet: a new one would lose its animation.
export const ClosingBackdrop = (props: BottomSheetBackdropProps) => <Backdrop {...props} closes />
export const FixedBackdrop = (props: BottomSheetBackdropProps) => <Backdrop {...props} closes={false} />
