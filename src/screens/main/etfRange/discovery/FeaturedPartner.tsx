/*
 * Shows a featured group as partner tiles, and records a press before passing its id on.
 */
import { AnalyticService } from '@/services'
import type { GroupProps } from './Block'
import { PartnerTiles } from './PartnerTiles'

export const FeaturedPartner = ({ collectionGroup: { title, collections }, onPress, style }: GroupProps) => {
  const handlePress = (id: number) => {
    AnalyticService.trackEvent('etfrange_featured_partner_clicked', { featured_partner_id: id })
    onPress(id)
  }
  // Without collections the title and its info icon go too, not just the tiles.
  if (!collections?.length) return null
  return <PartnerTiles title={title} collections={collections} onPress={handlePress} style={style} />
}
