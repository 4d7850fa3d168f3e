/*
 * Draws sample banners and collection labels in titled groups, so that their variants can be
 * compared on one page. The samples are fixed here, apart from the colours, which come from the
 * current theme.
 */
import { Banner, CollectionLabel, InfoBanner } from '@/components'
import { Typography, useTheme } from '@/theme'
import { Group } from './Group'
import { Row } from './Row'

const press = () => {}

/**
 * `as const` keeps the literal types, so that each entry can serve as a `style` and not just as a
 * string. An entry is also its label's key and title, and its position is the `id`, here 0 to 3.
 */
const looks = ['background', 'primary', 'accent', 'outstanding'] as const
/**
 * Spread first into each collection, so that the `id`, `title` and `style` after it win.
 */
const plain = { background_color: '', icon_url: '', icon_dark_theme: '' }

export const BannerStates = () => {
  const { colors } = useTheme().theme
  return (
    <>
      <Group title="InfoBanner">
        <InfoBanner title="Get started" backgroundColor={colors.primary} onPress={press} />
        <InfoBanner
          title="ISA transfer"
          subtitle="Northlight"
          backgroundColor={colors.accentSurfaceDefault}
          hasShadow={false}
          onPress={press}
        >
          <Typography size={14} style={{ color: colors.contentOnColorWhite }}>
            Without a shadow, and with content of its own
          </Typography>
        </InfoBanner>
      </Group>
      <Group title="Banner">
        <Row>
          <Banner title="Bonds" label="2 ETFs" onPress={press} />
          <Banner title="Technology" subtitle="With a subtitle" contentStyle="outstanding" onPress={press} />
        </Row>
      </Group>
      <Group title="CollectionLabel">
        <Row>
          {looks.map((style, id) => (
            <CollectionLabel
              key={style}
              collection={{ ...plain, id, title: style, style }}
              index={0}
              length={1}
            />
          ))}
        </Row>
      </Group>
    </>
  )
}
