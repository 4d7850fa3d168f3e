/*
 * Explains why a purchase can't go ahead, lists the securities concerned by logo and title, and
 * ends with the support contacts. With an empty list the heading and the advice remain, and the
 * list's container is left out so that it adds no gap. The texts with `\n` are string expressions
 * because plain JSX text would fold a line break into a space.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Heading, Logo } from '@/ui'
import { SupportContacts } from '../restriction/SupportContacts'
import type { OrderSecurity } from './trading'

const { grid, margin } = Metrics

/**
 * `title` takes the width that the logo leaves, so a long name wraps within the row and doesn't
 * push past the border.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    content: { gap: grid * 6 },
    list: { gap: grid * 2 },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: grid * 3,
      padding: margin,
      borderWidth: 1,
      borderRadius: grid * 2.5,
      borderColor: colors.border,
    },
    title: { flex: 1 },
  })

/** ETFs that a purchase for the whole portfolio would have to buy, but can't. */
export const NoTradingWarning = ({ securities }: { securities: OrderSecurity[] }) => {
  const styles = useStyleSheet(styleSheetCreator)
  return (
    <View style={styles.content}>
      <Heading align="center">{'These securities are not\ncurrently available to trade'}</Heading>
      {securities.length > 0 && (
        <View style={styles.list}>
          {securities.map(({ id, logo_uri, title }) => (
            <View key={id} style={styles.row}>
              <Logo size={36} uri={logo_uri} name={title} />
              <Typography lineHeight="small" style={styles.title}>
                {title}
              </Typography>
            </View>
          ))}
        </View>
      )}
      <Typography align="center">
        {"You'll need to set their target weight to 0% to\nproceed if funding your portfolio."}
      </Typography>
      <SupportContacts />
    </View>
  )
}
