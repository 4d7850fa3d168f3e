/*
 * Draws a coloured banner with a title, an optional picture and, if `hasClose` is set, a cross in
 * the top right corner. A press on the banner tracks `banner_clicked` and goes on to `onPress`. A
 * press on the cross tracks `cancel` and has `useNotificationIO` close the panel by its `code`.
 * The two are siblings in one View, and the cross is laid over the banner by absolute position.
 */
import { Image } from 'expo-image'
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import type { PanelView } from '@/hooks'
import { useNotificationIO } from '@/hooks'
import { AnalyticService } from '@/services'
import type { PictureSource, Theme } from '@/theme'
import { iconStyles, Metrics, PictureView, Shadow, Typography, useStyleSheet, useTheme } from '@/theme'
import { Icon } from '../../ui/Icon'
import { Touchable } from '../../ui/Touchable'
import { useSinglePress } from '../../ui/useSinglePress'

interface NotificationPanelWithImageProps extends Pick<PanelView, 'code' | 'title' | 'disabled' | 'onPress'> {
  /**
   * A string is drawn by expo-image, a picture source by PictureView.
   */
  image?: string | PictureSource | null
  isSmall: boolean
  hasClose: boolean
  /** While the panel isn't pressed. */
  backgroundColor?: string
}

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    // The box's colours are translucent, and need a solid ground.
    ground: { borderRadius: grid * 2, backgroundColor: colors.background },
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: grid * 3,
      padding: margin,
      borderRadius: grid * 2,
    },
    besideClose: { paddingRight: margin * 2 + grid * 2 },
    disabled: { backgroundColor: colors.accentSurfaceDisabled },
    pressed: { backgroundColor: colors.accentSurface45 },
    title: { flex: 1, color: colors.contentOnColorWhite },
    picture: { width: grid * 20, height: grid * 20 },
    smallPicture: { width: grid * 16, height: grid * 16 },
    close: { position: 'absolute', top: 0, right: 0, padding: margin },
  })

/** A title and a picture. The cross lies beside the pressable: inside it a screen reader couldn't reach it. */
export const NotificationPanelWithImage = ({
  code,
  title = '',
  image,
  disabled,
  isSmall,
  hasClose,
  backgroundColor,
  onPress,
}: NotificationPanelWithImageProps) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { accentSurfaceDefault, contentOnColorWhite } = useTheme().theme.colors
  // `isIO` disables the cross only; the banner itself can still be pressed.
  const { isIO, closeNotificationPanelIO } = useNotificationIO()
  const press = useSinglePress(() => {
    AnalyticService.trackEvent('banner_clicked', { code })
    onPress()
  })
  const close = () => {
    // The code is what names the panel to be closed, so without one a press neither tracks nor
    // closes anything.
    if (!code) return undefined
    AnalyticService.trackEvent('cancel', { code })
    // Returned so that Touchable, which also holds the `waitingSign`, receives the result of the
    // call.
    return closeNotificationPanelIO({ code })
  }
  // Later entries win, so the disabled colour replaces the one given by the caller, and the
  // pressed colour added below replaces both. `besideClose` widens the right padding to keep title
  // and picture clear of the cross: `margin` on either side of it and `grid * 2` for the icon.
  const box = [
    styles.box,
    { backgroundColor: backgroundColor ?? accentSurfaceDefault },
    hasClose && styles.besideClose,
    disabled && styles.disabled,
  ]
  const size = isSmall ? styles.smallPicture : styles.picture
  // Made in any case but drawn below only for a truthy `image`, so null, undefined and an empty
  // string leave the title alone in the box.
  const picture =
    typeof image === 'string' ? (
      <Image accessibilityLabel="" source={image} contentFit="contain" style={size} />
    ) : (
      <PictureView source={image ?? undefined} contentFit="contain" style={size} />
    )
  return (
    <View>
      <Pressable role="button" aria-label={title} disabled={disabled} onPress={press} style={styles.ground}>
        {({ pressed }) => (
          <Shadow hidden={pressed} style={[box, pressed && styles.pressed]}>
            <Typography size={isSmall ? 14 : 16} weight="semibold" style={styles.title}>
              {title}
            </Typography>
            {image ? picture : null}
          </Shadow>
        )}
      </Pressable>
      {hasClose && (
        <Touchable
          accessibilityLabel={`Dismiss ${title}`}
          disabled={isIO}
          onPress={close}
          waitingSign={<ActivityIndicator color={contentOnColorWhite} style={iconStyles.size16} />}
          style={styles.close}
        >
          <Icon size={16} source="close" tintColor={contentOnColorWhite} />
        </Touchable>
      )}
    </View>
  )
}
