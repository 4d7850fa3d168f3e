/*
 * Lays out the text of the declarations: Statements stacks its children with an even gap under an
 * optional heading, and Statement draws one line of it, indented by its level.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography } from '@/theme'
import { Heading, UnorderedTypography } from '@/ui'

const { grid, margin } = Metrics

const styles = StyleSheet.create({ list: { gap: grid * 3 } })

export interface SectionProps {
  style?: StyleProp<ViewStyle>
}

interface StatementsProps extends SectionProps {
  title?: string
  titleSize?: number
  children: ReactNode
}

/**
 * The caller's style comes after the list's own and wins where both set a property.
 */
export const Statements = ({ title, titleSize = 24, style, children }: StatementsProps) => (
  <View style={[styles.list, style]}>
    {title !== undefined && <Heading size={titleSize}>{title}</Heading>}
    {children}
  </View>
)

interface StatementProps {
  /** How deep it stands below another statement. */
  level?: number
  /** The statement's text brings a number, in place of the bullet. */
  isNumbered?: boolean
  children: ReactNode
}

export const Statement = ({ level = 0, isNumbered = false, children }: StatementProps) => {
  // A numbered line must carry its number in its children, since nothing here counts.
  const Line = isNumbered ? Typography : UnorderedTypography
  return (
    <Line size={14} style={{ marginLeft: margin * level }}>
      {children}
    </Line>
  )
}
