/*
 * Draws the title and description shared by the cards of the create-portfolio journey. Children
 * share the title's row and wrap below it when the row is too narrow; the description's colour
 * follows the current theme.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'

export interface ChoiceProps {
  title: string
  description: string
  /** Stands behind the title. */
  children?: ReactNode
}

const { grid } = Metrics

/**
 * Exported so that `AccountCard` can line up its help button with the words: the button sits
 * exactly this far from the card's right edge.
 */
export const choicePadding = grid * 5

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    words: { padding: choicePadding, gap: grid * 2 },
    top: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: grid * 2 },
    description: { color: colors.contentOnBackgroundAdditional },
  })

/** The words on the card of an account or a service. */
export const Choice = ({ title, description, children }: ChoiceProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.words}>
      <View style={styles.top}>
        <Typography size={24} weight="semibold" lineHeight="small">
          {title}
        </Typography>
        {children}
      </View>
      <Typography size={14} style={styles.description}>
        {description}
      </Typography>
    </View>
  )
}
