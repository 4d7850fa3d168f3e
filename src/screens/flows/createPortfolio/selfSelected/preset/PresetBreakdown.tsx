/*
 * Shows a short breakdown of a preset in four panes. The slices and the missing-data state are
 * read from the store by presetId. The holdings, regions and sectors panes lead to the full
 * breakdown through showAll, which opens PresetAnalyticsScreen for the same preset. The ETFs pane
 * states its own need for 'securities', which the route of the preset's page does not list.
 */
import { BreakdownSection, Known, TopHoldings, TopSlices } from '@/components'
import { useAppSelector } from '@/hooks'
import type { TunnelsRoutes } from '@/services'
import { AnalyticsPresetTabs, navigate } from '@/services'
import { getPresetAnalytics, getPresetKey, isBreakdownMissing } from '@/store'
import { usePresetSlices } from '../usePresetSlices'
import { Securities } from './Securities'

export const PresetBreakdown = ({ presetId }: { presetId: number }) => {
  const { regions, sectors } = usePresetSlices(presetId)
  const isMissing = useAppSelector((state) => isBreakdownMissing(getPresetAnalytics(state, presetId)))
  // Callers pass just what differs, and presetId is filled in here. The Sectors pane, for example,
  // opens the screen with { presetId, initialTab: AnalyticsPresetTabs.Sectors }.
  const showAll = (start: Omit<TunnelsRoutes['PresetAnalyticsScreen'], 'presetId'>) =>
    navigate('Tunnels', 'PresetAnalyticsScreen', { presetId, ...start })
  return (
    <BreakdownSection
      presetId={presetId}
      missingKey={isMissing ? getPresetKey(presetId) : undefined}
      panes={{
        Holdings: (
          <TopHoldings
            type="preset"
            analyticSubjectId={presetId}
            onShowAll={(filterValues) => showAll({ filterValues })}
          />
        ),
        ETFs: (
          <Known needs={['securities']}>
            <Securities presetId={presetId} />
          </Known>
        ),
        Regions: (
          <TopSlices
            slices={regions}
            onShowAll={() => showAll({ initialTab: AnalyticsPresetTabs.Regions })}
          />
        ),
        Sectors: (
          <TopSlices
            slices={sectors}
            onShowAll={() => showAll({ initialTab: AnalyticsPresetTabs.Sectors })}
          />
        ),
      }}
    />
  )
}
