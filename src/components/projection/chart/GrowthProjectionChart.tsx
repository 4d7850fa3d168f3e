import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet, useTheme } from '@/theme'
import { AreaChart } from '../../../charts/area/AreaChart'
import { Heading } from '../../../ui/Heading'
import { SmallPrint } from '../../../ui/SmallPrint'
import { Legend } from './Legend'
import type { GrowthProjectionChartProps } from './useGrowthProjectionChart'
import { useGrowthProjectionChart } from './useGrowthProjectionChart'

const { grid, margin } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    chart: { height: grid * 39, marginTop: margin },
    notice: {
      position: 'absolute',
      // Between the heading and the chart, whose highest label it would cover on a narrow phone.
      top: -margin,
      alignSelf: 'center',
      paddingHorizontal: grid,
      color: colors.statusError,
      backgroundColor: colors.background,
    },
    years: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: grid },
  })

/** The fan of a portfolio's outcomes, beside the money paid in and the target. */
export const GrowthProjectionChart = ({
  missingContent,
  ...props
}: GrowthProjectionChartProps & {
  /** In place of a projection that isn't there although the client has entered all that it needs. */
  missingContent?: ReactNode
}) => {
  const { colors } = useTheme().theme
  const styles = useStyleSheet(styleSheetCreator)
  const {
    data,
    isEmptyProjection,
    min,
    max,
    axis,
    isOffTrack,
    legendData,
    legendViewType,
    setLegendViewType,
  } = useGrowthProjectionChart(props)
  const options = [
    { stroke: colors.exceptional },
    { fill: colors.good },
    { fill: colors.expected },
    { fill: colors.poor },
    { stroke: colors.contentOnBackgroundMinor },
    { stroke: colors.contributions, dashed: true },
    { stroke: colors.target },
  ]
  return (
    <View>
      <Heading size={16} align="center">
        Projected returns
      </Heading>
      <View style={styles.chart}>
        {missingContent || (
          <AreaChart {...{ data, options, min, max }} emptyText="Please, enter your initial investment" />
        )}
        {isOffTrack && !missingContent && (
          <Typography size={12} lineHeight="small" align="center" style={styles.notice}>
            {`Portfolio is off track to target of ${legendData.target}`}
          </Typography>
        )}
      </View>
      {!isEmptyProjection && (
        <>
          <View style={styles.years}>
            <SmallPrint>{axis.begin}</SmallPrint>
            <SmallPrint>{axis.end}</SmallPrint>
          </View>
          <Legend
            year={axis.end}
            values={legendData}
            view={legendViewType}
            onViewChange={setLegendViewType}
          />
        </>
      )}
    </View>
  )
}
