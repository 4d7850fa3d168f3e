/*
 * Draws a card with a title, an optional description and a picture beside them. `isBusy` disables
 * the press at once, while the fade follows `useLongRun`. Children go under the text, and their
 * presence changes how the title is built, because the card may then hold buttons of its own.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PicturePath, Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { Card } from './Card'
import { Picture } from './Picture'
import { Touchable } from './Touchable'
import { faded, useLongRun } from './useShownPress'

type ServiceTypeCardProps = {
  title: string
  description?: string
  icon: PicturePath
  /** For an icon with words in it, such as a logo. */
  isIconWide?: boolean
  onPress?: () => void
  /** It is just being done, here or elsewhere. */
  isBusy?: boolean
  children?: ReactNode
  testID?: string
}

const { grid } = Metrics

/**
 * With its margins a normal picture takes 11 + 6 + 1 = 18 grid units of the row and a wide one 21
 * + 3 = 24; the text gets the rest.
 */
const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', paddingVertical: grid * 6, paddingHorizontal: grid * 5 },
    text: { flex: 1 },
    description: { marginTop: grid * 2, color: colors.contentOnBackgroundMinor },
    picture: { width: grid * 11, height: grid * 11, marginLeft: grid * 6, marginRight: grid },
    wide: { width: grid * 21, height: grid * 6, marginLeft: grid * 3 },
  })

/** Offers one way of doing something. */
export const ServiceTypeCard = ({
  title,
  description,
  icon,
  isIconWide = false,
  onPress,
  isBusy = false,
  children,
  testID,
}: ServiceTypeCardProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const isWaiting = useLongRun(isBusy)
  // Placed in one of two spots below: bare, or inside a Touchable when there are children.
  const name = (
    <Typography size={18} weight="semibold">
      {title}
    </Typography>
  )
  // With children, the card and the title both get `onPress`, so both must be disabled while busy,
  // or one of them could start the action again.
  return (
    <Card
      holdsButtons={Boolean(children)}
      onPress={onPress}
      disabled={isBusy}
      style={isWaiting && faded}
      testID={testID}
    >
      <View style={styles.row}>
        <View style={styles.text}>
          {children ? (
            <Touchable accessibilityState={{ disabled: isBusy }} disabled={isBusy} onPress={onPress}>
              {name}
            </Touchable>
          ) : (
            name
          )}
          {description ? (
            <Typography size={14} style={styles.description}>
              {description}
            </Typography>
          ) : null}
          {children}
        </View>
        <Picture source={icon} contentFit="contain" style={isIconWide ? styles.wide : styles.picture} />
      </View>
    </Card>
  )
}
