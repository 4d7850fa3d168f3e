/*
 * Introduces a holding with its name and logo, then its sector and region as badges, a text and a
 * link to its website. The parts after the name are left out when they have no value, so that the
 * gap between the parts doesn't open around nothing.
 */
import { StyleSheet, View } from 'react-native'
import { browser } from '@/device'
import type { DraftHoldingAnalytics, HoldingAnalytics } from '@/store'
import { Metrics, Typography } from '@/theme'
import { Badge } from '../../ui/Badge'
import { Heading } from '../../ui/Heading'
import { Logo } from '../../ui/Logo'
import { TextLink } from '../../ui/TextLink'

interface HoldingDescriptionProps {
  holding: HoldingAnalytics | DraftHoldingAnalytics
  logoSize: number
}

const { grid } = Metrics

const styles = StyleSheet.create({
  description: { gap: grid * 3 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: grid * 3 },
  title: { flex: 1 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: grid * 2 },
})

/** What the region, sector or company is. */
export const HoldingDescription = ({ holding, logoSize }: HoldingDescriptionProps) => {
  const { name, logo, sector_name, region_name, description, website } = holding
  // Flattening an empty array adds nothing, so a missing or empty name drops out: a sector without
  // a region gives one badge.
  const badges = [sector_name, region_name].flatMap((badge) => badge || [])
  // Trimmed first, so that a description of mere spaces counts as none.
  const text = description?.trim() ?? ''
  return (
    <View style={styles.description}>
      <View style={styles.heading}>
        <Heading style={styles.title}>{`${name} (Equity)`}</Heading>
        {logo ? <Logo uri={logo} name={name} size={logoSize} /> : null}
      </View>
      {badges.length > 0 && (
        <View style={styles.badges}>
          {badges.map((badge) => (
            <Badge key={badge} text={badge} />
          ))}
        </View>
      )}
      {text !== '' && <Typography size={14}>{text}</Typography>}
      {website ? <TextLink onPress={() => browser.open(website)}>{website}</TextLink> : null}
    </View>
  )
}
