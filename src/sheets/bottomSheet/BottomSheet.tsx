import type { BottomSheetModalProps } from '@gorhom/bottom-sheet'
import { BottomSheetModal, BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import { useState, useSyncExternalStore } from 'react'
import type { AccessibilityRole } from 'react-native'
import { Platform, View } from 'react-native'
import { FocusTrap } from '@/device'
import { ErrorBoundary } from '../../components/errors/ErrorBoundary'
import { useThrowHere } from '../../components/errors/useThrowHere'
import type { HeaderProps } from '../../components/header/Header'
import { Header } from '../../components/header/Header'
import { SheetFocusContext } from '../../ui/SheetFocusContext'
import { SheetTitleContext } from '../../ui/SheetTitle'
import type { BottomSheetHandle } from './createSheetControl'
import { ClosingBackdrop, FixedBackdrop } from './SheetBackdrop'
import { SheetBackground, SheetGrip } from './SheetFrame'
import { sheetStack } from './sheetStack'
import { useBottomSheetAnimationConfig } from './useBottomSheetAnimationConfig'
import { SheetFooterContext } from './useBottomSheetFooter'
import type { SheetLayout } from './useBottomSheetLayout'
import { useBottomSheetLayout } from './useBottomSheetLayout'
import { container, useBottomSheetStyles } from './useBottomSheetStyles'
import { useSheetControl } from './useSheetControl'
import { useSheetFooter } from './useSheetFooter'

/** `hasCancel` shows the right text, which closes the sheet. */
type SheetHeaderProps = HeaderProps & { hasCancel?: boolean }

export type BottomSheetProps = Omit<BottomSheetModalProps, 'children' | 'ref' | 'animatedIndex'> &
  Partial<SheetLayout> & {
    ref?: Ref<BottomSheetHandle>
    type?: 'default' | 'color'
    headerProps?: SheetHeaderProps
    /** For a sheet that opens by itself: it takes no press before the client has had time to read it. */
    isUnasked?: boolean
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

/** For browsers only: phones have no such role, and their screen readers would stop at a labelled container. */
const announce = (title?: string) =>
  Platform.OS === 'web'
    ? { accessibilityRole: 'dialog' as AccessibilityRole, accessibilityLabel: title || 'Sheet' }
    : { accessibilityRole: null, accessibilityLabel: null }

/** Lets go as soon as the sheet begins to close: it is still to be seen for a while, but the next key is not for it. */
const SheetFocusTrap = ({ hasFocus }: { hasFocus: () => boolean }) =>
  useSyncExternalStore(sheetStack.subscribe, hasFocus) && <FocusTrap />

/** The modal sheet that every sheet of the app stands on; further props go to the package's sheet. */
export const BottomSheet = ({
  ref,
  height = '100%',
  type = 'default',
  headerProps,
  isUnasked = false,
  enablePanDownToClose = true,
  marginTop,
  footer,
  children,
  ...rest
}: BottomSheetProps) => {
  const { overlay: _, ...variants } = useBottomSheetStyles()
  const { background, handle: indicator } = variants[type] ?? variants.default
  const layout = useBottomSheetLayout({ height, marginTop })
  const { animationConfig } = useBottomSheetAnimationConfig()
  const control = useSheetControl(ref, isUnasked, rest)
  const { modal, name, handle, hasFocus, addTitle, containerComponent, listeners } = control
  const throwHere = useThrowHere()
  const guard = (part: ReactNode) => (
    <SheetFocusContext value={hasFocus}>
      <SheetTitleContext value={addTitle}>
        <ErrorBoundary onError={throwHere}>{part}</ErrorBoundary>
      </SheetTitleContext>
    </SheetFocusContext>
  )
  const [footerHeight, setFooterHeight] = useState(0)
  const footerComponent = useSheetFooter(
    footer && (
      <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>{guard(footer)}</View>
    ),
  )
  const content = guard(
    <SheetFooterContext value={footer ? footerHeight : 0}>
      {Platform.OS === 'web' && <SheetFocusTrap hasFocus={hasFocus} />}
      {headerProps && <SheetHeader type={type} onRightPartClick={handle.dismiss} {...headerProps} />}
      {children}
    </SheetFooterContext>,
  )
  return (
    <BottomSheetModal
      ref={modal}
      name={name}
      index={0}
      stackBehavior="push"
      accessible={false}
      {...announce(headerProps?.title)}
      containerComponent={containerComponent}
      containerStyle={container}
      {...layout}
      enablePanDownToClose={enablePanDownToClose}
      backgroundComponent={SheetBackground}
      handleComponent={SheetGrip}
      backgroundStyle={background}
      handleIndicatorStyle={enablePanDownToClose ? indicator : background}
      // With "adjustResize" the sheet would rely on a window that shrinks above the keyboard. One drawn edge to edge
      // doesn't, so the footer would stay under the keyboard.
      android_keyboardInputMode="adjustPan"
      animationConfigs={animationConfig}
      backdropComponent={enablePanDownToClose ? ClosingBackdrop : FixedBackdrop}
      footerComponent={footerComponent}
      {...rest}
      {...listeners}
    >
      {layout.enableDynamicSizing ? (
        // On a small screen, or in large letters, the content is higher than the sheet can be.
        <BottomSheetScrollView keyboardShouldPersistTaps="handled">
          {content}
          {/* A view, not padding: a browser reports no new size for padding, and the sheet would stay too low. */}
          {footer ? <View style={{ height: footerHeight }} /> : null}
        </BottomSheetScrollView>
      ) : (
        content
      )}
    </BottomSheetModal>
  )
}
