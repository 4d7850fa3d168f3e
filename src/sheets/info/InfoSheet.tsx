/*
 * Lays out a scrolling page inside a sheet: a header, a large heading, an optional line of text
 * and then the children. The caller opens it through the ref and supplies everything that is
 * shown.
 */
import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import { Metrics, Typography } from '@/theme'
import { Heading } from '../../ui/Heading'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'

type InfoSheetProps = {
  ref?: Ref<BottomSheetHandle>
  headerTitle?: string
  contentTitle?: string
  /**
   * Null and undefined both leave the line out, so a value that hasn't loaded can be passed
   * straight in.
   */
  contentSubtitle?: string | null
  /**
   * Placed directly in the scroll view, so bare text has to come wrapped in a text component.
   */
  children?: ReactNode
}

const { margin } = Metrics

/** A page of information: a large title over the caller's content. */
export const InfoSheet = ({
  ref,
  headerTitle = '',
  contentTitle,
  contentSubtitle,
  children,
}: InfoSheetProps) => {
  // Added to the bottom padding, so that the end of a long page can be scrolled clear of the
  // screen's lower edge.
  const { footerBottomInset } = useBottomSheetFooter()
  return (
    <BottomSheet ref={ref} headerProps={{ title: headerTitle }}>
      <BottomSheetScrollView
        contentContainerStyle={{ padding: margin, paddingBottom: margin + footerBottomInset }}
      >
        <Heading size={32}>{contentTitle}</Heading>
        {typeof contentSubtitle === 'string' && <Typography>{contentSubtitle}</Typography>}
        {children}
      </BottomSheetScrollView>
    </BottomSheet>
  )
}
