import type { ReactNode } from 'react'
import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AnalyticService, goBack, navigationRef } from '@/services'
import { HeaderBackButton } from './HeaderBackButton'
import { HeaderTextButton } from './HeaderTextButton'
import { HeaderTitle } from './HeaderTitle'
import { useHeaderStyles } from './useHeaderStyles'

export type HeaderProps = {
  title?: string
  /** Takes the title's place. */
  headerTitle?: ReactNode | (() => ReactNode)
  titleAlign?: 'left' | 'center'
  hasBackButton?: boolean
  /** What the arrow does in place of going back, or what the left text does. */
  onLeftPartClick?: () => void
  /** Takes the arrow's place, also as an empty text. */
  leftPartText?: string
  rightPartText?: string
  onRightPartClick?: () => void
  /** Keeps the status bar's room free. */
  safeTop?: boolean
  /** "color" stands on a coloured background. */
  type?: 'default' | 'color'
  headerTransparent?: boolean
  /** Of the arrow and the right text. */
  tintColor?: string
  isBottomSheet?: boolean
}

const trackBack = () => {
  const screen = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined
  if (screen) AnalyticService.trackEvent('back', { screen })
}

/** The top bar of screens and sheets. */
export const Header = ({
  title = '',
  headerTitle,
  titleAlign = 'left',
  hasBackButton = false,
  onLeftPartClick,
  leftPartText,
  rightPartText,
  onRightPartClick,
  safeTop = true,
  type = 'default',
  headerTransparent = false,
  tintColor,
  isBottomSheet = false,
}: HeaderProps) => {
  const { base, ...schemes } = useHeaderStyles()
  const colors = schemes[type] ?? schemes.default
  const { top } = useSafeAreaInsets()
  // Both sides get the width of the wider one, so that a centred title stands in the middle of the bar.
  const [sideWidth, setSideWidth] = useState(0)
  const isCentred = titleAlign === 'center'
  const side = isCentred && { minWidth: sideWidth }
  const measureSide = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout
    setSideWidth((widest) => Math.max(widest, width))
  }

  const handleBackPress = () => {
    if (!isBottomSheet) trackBack()
    return onLeftPartClick ? onLeftPartClick() : goBack()
  }
  const hasLeftText = leftPartText !== undefined
  const isTransparent = headerTransparent || type === 'color'
  return (
    <View style={[base.bar, isTransparent && base.transparent, { paddingTop: safeTop ? top : 0 }]}>
      <View style={base.row}>
        <View onLayout={measureSide} style={side}>
          {hasLeftText && (
            <View style={base.leftPart}>
              <HeaderTextButton
                title={leftPartText}
                color={colors.link}
                onPress={onLeftPartClick}
                testID="header-left-button"
              />
            </View>
          )}
          {hasBackButton && !hasLeftText && (
            <HeaderBackButton color={tintColor ?? colors.icon} onPress={handleBackPress} />
          )}
        </View>
        <View style={[base.title, !isCentred && !hasBackButton && !hasLeftText && base.atEdge]}>
          {(typeof headerTitle === 'function' ? headerTitle() : headerTitle) ?? (
            <HeaderTitle align={titleAlign} style={{ color: colors.title }}>
              {title}
            </HeaderTitle>
          )}
        </View>
        <View onLayout={measureSide} style={side}>
          {Boolean(rightPartText) && (
            <View style={base.rightPart}>
              <HeaderTextButton
                title={rightPartText ?? ''}
                color={tintColor ?? colors.link}
                onPress={onRightPartClick}
                testID="header-right-button"
              />
            </View>
          )}
        </View>
      </View>
    </View>
  )
}
