/*
 * Shows how the balance divides between the asset classes, first as a chart and then as a row for
 * each class. Both are drawn from the one `classes` array, which joins the fixed names and colours
 * of `assetClasses` with the figures in the store, so chart and rows share their order and
 * colours.
 */
import { useAppSelector } from '@/hooks'
import { formatMoney, toNumber } from '@/services'
import { getAnalysedBalance, getPortfolioAnalytics } from '@/store'
import { Typography, useTheme } from '@/theme'
import { PoundsWithPence } from '../../ui/PoundsWithPence'
import { CompositionChart } from '../compositionChart/CompositionChart'
import { WeightLabels } from '../holding/WeightLabels'
import type { AnalyticsTab } from './AnalyticsTab'
import { getBalanceCaption } from './AnalyticsTab'
import { AssetItem } from './AssetItem'
import { assetClasses } from './assetClasses'
import { TabPlaceholder } from './TabPlaceholder'

/**
 * One 'row' for each of the four entries of `assetClasses`; the two have to be kept in step, or
 * the grey shapes will not match the loaded list.
 */
const shapes = ['labels', 'row', 'row', 'row', 'row'] as const

export const AssetClass = ({ portfolioId, isFetching, showTarget }: AnalyticsTab) => {
  const { colors } = useTheme().theme
  const balance = useAppSelector((state) => getAnalysedBalance(state, portfolioId))
  const { equity_types } = useAppSelector((state) => getPortfolioAnalytics(state, portfolioId))
  // `color` is a palette key such as 'stock' and becomes a real colour of the current theme here.
  // A class without figures in the store spreads undefined, which adds nothing, so it keeps its
  // name and colour and stays in the list without weights or value.
  const classes = assetClasses.map(({ type, name, color }) => ({
    name,
    color: colors[color],
    ...equity_types?.[type],
  }))
  const caption = getBalanceCaption(showTarget)
  return (
    <TabPlaceholder isFetching={isFetching} shapes={shapes}>
      <CompositionChart
        items={classes.map(({ name, color, actual_weight }) => ({
          name,
          color,
          value: toNumber(actual_weight),
        }))}
        title={`${caption} ${formatMoney(balance, { isFloat: true })}`}
      >
        <PoundsWithPence amount={balance} size={18} weight="semibold" lineHeight="small" align="center" />
        <Typography size={12} lineHeight="small" align="center">
          {caption}
        </Typography>
      </CompositionChart>
      <WeightLabels showTarget={showTarget} />
      {classes.map(({ actual_weight, target_weight, ...item }) => (
        <AssetItem
          key={item.name}
          {...item}
          actual={actual_weight}
          target={target_weight}
          showTarget={showTarget}
        />
      ))}
    </TabPlaceholder>
  )
}
