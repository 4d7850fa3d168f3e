import type { ReactNode } from 'react'
import { useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { focus } from '@/device'
import { TourService } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Button } from '../../ui/Button'
import { Spotlight } from './Spotlight'

type HintProps = {
  children: ReactNode
  /** Without it there is no tip, only the item. */
  id?: string
  text?: string
  /** Called once when the tip has been read or dismissed. */
  onPress?: () => void
  /** Of the frame around the item that the tip shows. */
  wrapperStyle?: StyleProp<ViewStyle>
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    // Reaches beyond the item without moving it.
    wrapper: { margin: -grid * 2, padding: grid * 2 },
    text: { marginBottom: margin, color: colors.contentOnColorWhite },
  })

/** Milliseconds until a view that has just appeared, or is no longer covered, can take the focus. */
const focusDelay = 100

/** Takes the focus, and so is read out. */
const TipText = ({ text }: Pick<HintProps, 'text'>) => {
  const styles = useStyleSheet(styleSheetCreator)
  const view = useRef<View>(null)
  useEffect(() => {
    const timer = setTimeout(() => focus.moveTo(view.current), focusDelay)
    return () => clearTimeout(timer)
  }, [])
  return (
    <View ref={view} accessible>
      <Typography lineHeight="small" style={styles.text}>
        {text}
      </Typography>
    </View>
  )
}

const TipAnchor = ({ children, id, text, onPress, wrapperStyle }: HintProps & { id: string }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const itemRef = useRef<View>(null)
  const [anchor] = useState(() => ({}))
  const isShown = useSyncExternalStore(TourService.subscribe, () => TourService.isShown(anchor))
  useEffect(() => TourService.register(id, anchor), [id])
  const giveFocusBack = useRef(focus.moveTo)
  // Remembered before the tip covers the app, since the focus is lost then.
  useLayoutEffect(() => {
    if (isShown) giveFocusBack.current = focus.remember()
  }, [isShown])
  const close = () => {
    if (!TourService.isShown(anchor)) return
    TourService.closeTip()
    setTimeout(() => giveFocusBack.current(itemRef.current), focusDelay)
    onPress?.()
  }
  return (
    <View ref={itemRef} collapsable={false} style={wrapperStyle ?? styles.wrapper}>
      {children}
      {isShown && (
        <Spotlight target={itemRef} onDismiss={close}>
          <View testID={`hint-${id}`}>
            <TipText text={text} />
            <Button title="Continue" size="small" block onPress={close} />
          </View>
        </Spotlight>
      )}
    </View>
  )
}

/** Makes an item a stop of the tour. Its tip opens only when `TourService` is asked for it. */
export const Hint = ({ id, children, ...rest }: HintProps) =>
  id ? (
    <TipAnchor id={id} {...rest}>
      {children}
    </TipAnchor>
  ) : (
    children
  )
