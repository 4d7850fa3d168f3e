/*
 * Gives the sheets that introduce an account a common look: ProductSheet is the coloured frame
 * with header and Continue button, and ProductPage the scrolling content placed inside it. The
 * frame keeps no state and doesn't close itself on Continue. The caller decides in onContinue
 * whether to dismiss the sheet, as ISASheet does, or first to swap the page, as SIPPSheet does.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PicturePath, Theme } from '@/theme'
import { Metrics, useStyleSheet } from '@/theme'
import { Button } from '../../ui/Button'
import { Footer } from '../../ui/Footer'
import { Picture } from '../../ui/Picture'
import { UnorderedTypography } from '../../ui/UnorderedTypography'
import type { BottomSheetProps } from '../bottomSheet/BottomSheet'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'
import { PromoTitle } from './PromoText'

/**
 * ref and onDismiss go through rest to BottomSheet, so the caller holds the handle and hears when
 * the sheet closes.
 */
type ProductSheetProps = Pick<BottomSheetProps, 'ref' | 'onDismiss'> & {
  children: ReactNode
  /** Shows the arrow. */
  onBack?: () => void
  onContinue: () => void
}

interface ProductPageProps {
  /**
   * Without a picture the page starts with its title, as the second step of SIPPSheet does.
   */
  picture?: PicturePath
  title: string
  lines: string[]
}

/**
 * Read once, when the module loads. Small devices get no top padding and margin at the sides, half
 * of what others get.
 */
const { grid, margin, isSmallDevice } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    footer: { backgroundColor: colors.backgroundBlue },
    page: isSmallDevice
      ? { paddingHorizontal: margin, gap: margin }
      : { paddingTop: margin, paddingHorizontal: margin * 2, gap: grid * 6 },
    picture: { alignSelf: 'center', width: 132, height: 132 },
    lines: { gap: margin },
    line: { color: colors.contentOnColorWhite },
  })

/** The frame of what introduces a kind of account. */
export const ProductSheet = ({ children, onBack, onContinue, ...rest }: ProductSheetProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // The one optional onBack decides both whether the arrow is there and what it does, so an arrow
  // can't appear without a handler.
  return (
    <BottomSheet
      {...rest}
      type="color"
      headerProps={{ hasCancel: true, hasBackButton: Boolean(onBack), onLeftPartClick: onBack }}
      footer={
        <Footer type="paper" style={styles.footer}>
          <Button title="Continue" type="secondary" block onPress={onContinue} />
        </Footer>
      }
    >
      {children}
    </BottomSheet>
  )
}

/**
 * Each line is also its own React key, so the lines of a page must differ from one another.
 */
export const ProductPage = ({ picture, title, lines }: ProductPageProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  // Becomes the bottom padding of the content; styles.page sets none itself.
  const { contentMarginBottom } = useBottomSheetFooter()
  return (
    <BottomSheetScrollView contentContainerStyle={[styles.page, { paddingBottom: contentMarginBottom }]}>
      {picture && <Picture source={picture} contentFit="contain" style={styles.picture} />}
      <PromoTitle>{title}</PromoTitle>
      <View style={styles.lines}>
        {lines.map((line) => (
          <UnorderedTypography key={line} size={14} textStyle={styles.line}>
            {line}
          </UnorderedTypography>
        ))}
      </View>
    </BottomSheetScrollView>
  )
}
