/*
 * Draws one question as a card over a dimmed screen. Each way out ends in `questions.answer` with
 * the question's id and a button: a press gives the button itself, back gives the one found for
 * it. The dialog doesn't close itself; it stays for as long as `DialogHost` finds the question in
 * the list.
 */
import { useEffect, useLayoutEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Dimming } from '@/components'
import type { Question } from '@/device'
import { back, FocusTrap, questions, scenes } from '@/device'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Touchable } from '@/ui'

const { grid, margin } = Metrics

/**
 * The card can't grow beyond the padded screen, so a long message scrolls while the buttons, which
 * stand outside the scroll view, stay in sight.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    screen: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      padding: margin * 2,
    },
    dialog: {
      width: '100%',
      maxWidth: 320,
      maxHeight: '100%',
      borderRadius: margin,
      // In the dark the card is hardly darker than the veil around it.
      borderWidth: 1,
      borderColor: colors.border,
      backgroundColor: colors.cardBackground,
    },
    text: { gap: grid * 2, padding: grid * 6, paddingBottom: grid * 3 },
    message: { color: colors.contentOnBackgroundAdditional },
    buttons: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      paddingHorizontal: grid * 3,
      paddingBottom: grid * 3,
    },
    button: {
      minWidth: grid * 16,
      minHeight: grid * 11,
      justifyContent: 'center',
      paddingHorizontal: grid * 3,
    },
    buttonText: { color: colors.contentOnBackgroundPrimary },
    destructive: { color: colors.statusError },
  })

export const Dialog = ({ question }: { question: Question }) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { id, title, message, buttons, isFromLock } = question
  // Runs before the dialog is painted. `layOver` is the effect itself, so a function that it
  // returns becomes the cleanup.
  useLayoutEffect(scenes.layOver, [id])
  // The empty list suffices because `DialogHost` keys the dialog by the question's id: another
  // question mounts a new dialog, with its own `id` and `way`.
  useEffect(() => {
    // The button that back stands for: Cancel out of Cancel and Delete, or OK where it is alone.
    // With two buttons and no cancel there is none, so back leaves the question open.
    const way =
      buttons.find(({ style }) => style === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined)
    // Returns true in either case, also when there was no answer to give.
    const leave = () => {
      if (way) questions.answer(id, way)
      return true
    }
    return back.add(leave, { isFromLock })
  }, [])
  return (
    <View style={styles.screen}>
      <Dimming />
      <View role="alertdialog" aria-modal aria-label={title} style={styles.dialog} testID="dialog">
        <FocusTrap />
        <ScrollView contentContainerStyle={styles.text}>
          <Typography size={18} weight="semibold" lineHeight="small">
            {title}
          </Typography>
          {Boolean(message) && (
            <Typography lineHeight="small" style={styles.message}>
              {message}
            </Typography>
          )}
        </ScrollView>
        <View style={styles.buttons}>
          {buttons.map((button) => (
            <Touchable
              key={button.text}
              accessibilityLabel={button.text}
              onPress={() => questions.answer(id, button)}
              style={styles.button}
            >
              <Typography
                align="center"
                lineHeight="small"
                weight={button.style === 'cancel' ? 'regular' : 'semibold'}
                style={[styles.buttonText, button.style === 'destructive' && styles.destructive]}
              >
                {button.text}
              </Typography>
            </Touchable>
          ))}
        </View>
      </View>
    </View>
  )
}
