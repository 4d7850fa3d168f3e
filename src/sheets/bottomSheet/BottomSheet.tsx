import type { BottomSheetModalProps } from '@gorhom/bottom-sheet'
import { BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import type { HeaderProps } from '../../components/header/Header'
import { Header } from '../../components/header/Header'
import type { BottomSheetHandle } from './createSheetControl'
import { ClosingBackdrop, FixedBackdrop } from './SheetBackdrop'
import { useBottomSheetAnimationConfig } from './useBottomSheetAnimationConfig'
import type { SheetLayout } from './useBottomSheetLayout'
import { useBottomSheetLayout } from './useBottomSheetLayout'
import { container, useBottomSheetStyles } from './useBottomSheetStyles'
import { useSheetControl } from './useSheetControl'
import { useSheetFooter } from './useSheetFooter'

/** `hasCancel` shows the right text, which closes the sheet. */
type SheetHeaderProps = HeaderProps & { hasCancel?: boolean }

export type BottomSheetProps = Omit<BottomSheetModalProps, 'children' | 'ref'> &
  Partial<SheetLayout> & {
    ref?: Ref<BottomSheetHandle>
    type?: 'default' | 'color'
    headerProps?: SheetHeaderProps
    /** Stays at the bottom edge: a `Footer` with its buttons. */
    footer?: ReactNode
    children?: ReactNode
  }

const SheetHeader = ({ hasCancel = false, rightPartText = 'Cancel', ...rest }: SheetHeaderProps) => (
  <Header
    rightPartText={hasCancel ? rightPartText : undefined}
    safeTop={false}
    titleAlign="center"
    headerTransparent
    isBottomSheet
    {...rest}
  />
)

/** The modal sheet that every sheet of the app stands on; further props go to the platform's sheet. */
export const BottomSheet = ({
  ref,
  height = '100%',
  type = 'default',
  headerProps,
  enablePanDownToClose = true,
  marginTop,
  footer,
  children,
  onAnimate,
  onChange,
  onDismiss,
  ...rest
}: BottomSheetProps) => {
  const { overlay: _, ...variants } = useBottomSheetStyles()
  const { background, handle: indicator } = variants[type] ?? variants.default
  const layout = useBottomSheetLayout({ height, marginTop })
  const { animationConfig } = useBottomSheetAnimationConfig()
  const { modal, handle, listeners } = useSheetControl(ref, { onAnimate, onChange, onDismiss })
  const footerComponent = useSheetFooter(footer)
  const content = (
    <>
      {headerProps && <SheetHeader type={type} onRightPartClick={handle.dismiss} {...headerProps} />}
      {children}
    </>
  )
  return (
    <BottomSheetModal
      ref={modal}
      index={0}
      stackBehavior="push"
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      containerStyle={container}
      {...layout}
      enablePanDownToClose={enablePanDownToClose}
      backgroundStyle={background}
      handleIndicatorStyle={enablePanDownToClose ? indicator : background}
      android_keyboardInputMode="adjustResize"
      animationConfigs={animationConfig}
      backdropComponent={enablePanDownToClose ? ClosingBackdrop : FixedBackdrop}
      footerComponent={footerComponent}
      {...rest}
      {...listeners}
    >
      {layout.enableDynamicSizing ? (
        // On a small screen, or in large letters, the content is higher than the sheet can be.
        <BottomSheetScrollView
          enableFooterMarginAdjustment={Boolean(footer)}
          keyboardShouldPersistTaps="handled"
        >
          {content}
        </BottomSheetScrollView>
      ) : (
        content
      )}
    </BottomSheetModal>
  )
}
