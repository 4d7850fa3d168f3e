import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, Text, View } from 'react-native'
import type { Decimal, Preset } from '@/api'
import { formatPercent } from '@/services'
import type { Theme } from '@/theme'
import { Metrics, Typography, useStyleSheet } from '@/theme'
import { useBrimvaleLinks } from '../../sheets/links/useBrimvaleLinks'
import { Picture } from '../../ui/Picture'
import { TextLink } from '../../ui/TextLink'
import { terExplanation } from '../portfolio/terExplanation'
import { FactCard } from './FactCard'
import { openKeyFeatures } from './openKeyFeatures'

const { grid } = Metrics

const styleSheetCreator = ({ colors }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: grid * 3, columnGap: grid * 2 },
    name: { color: colors.contentOnBackgroundAdditional },
    terPicture: { width: grid * 8, height: grid * 8 },
  })

const small = { size: 14, lineHeight: 'small' } as const

const riskText = [
  'The Risk Indicator shown is based on Brimvale’s risk rating system.',
  'The Risk Indicator is a number between 1 and 7, with 1 indicating low risk and 7 indicating high risk. The Risk Indicator is calculated using a formula based on the volatility of past performance.',
  'The calculation methodology is included in the Key Features Document. The purpose of the Risk Indicator is to make it easier for investors to understand the risks and potential rewards of a portfolio. For example, a portfolio with a Risk Indicator of 1 has low risk but may also have low returns, while a portfolio with an Risk Indicator of 7 has high risk but may also have high returns.',
].join('\n\n')

/** The name, the risk and the costs of a Morrowfold portfolio. */
export const SelfSelectedCards = ({
  preset,
  style,
}: {
  preset?: Preset | null
  style?: StyleProp<ViewStyle>
}) => {
  const styles = useStyleSheet(styleSheetCreator)
  const { handlePressOnCosts } = useBrimvaleLinks()
  if (!preset) return null

  const { title, short_description, risk, fee, ter } = preset
  const drawCost = (cost: Decimal, name: string) => (
    <Typography {...small}>
      {formatPercent(cost, { fullFractionalLength: true })} <Text style={styles.name}>{name}</Text>
    </Typography>
  )
  const riskLevel = (
    <Typography {...small}>
      <Text style={styles.name}>Risk</Text> {risk}/7
    </Typography>
  )
  return (
    <View style={[styles.row, style]}>
      {Boolean(title) && (
        <FactCard fact={<Typography {...small}>{title}</Typography>} heading={title}>
          <Typography>{short_description}</Typography>
        </FactCard>
      )}
      {risk != null && (
        <FactCard fact={riskLevel} heading="Risk">
          <Typography>{riskText}</Typography>
        </FactCard>
      )}
      {fee != null && (
        <FactCard fact={drawCost(fee, 'Fee')} heading="Fee">
          <Typography>
            We charge {fee}% a year for managing your investments — that’s just 21p a month per £1,000 of
            investments. The ETFs we invest in will also have a cost, which for the {title} is {ter}%. For
            more information on our fees, please refer to our{' '}
            <TextLink size={16} onPress={handlePressOnCosts}>
              fees page
            </TextLink>
            , and the {title}{' '}
            <TextLink size={16} onPress={() => openKeyFeatures(preset)}>
              Key Features Document
            </TextLink>
            .
          </Typography>
        </FactCard>
      )}
      {ter != null && (
        <FactCard
          fact={drawCost(ter, 'Portfolio TER')}
          heading="Portfolio Total Expense Ratio"
          underHeading={<Picture source="components.securityLabels.ter" style={styles.terPicture} />}
        >
          <Typography>{terExplanation}</Typography>
        </FactCard>
      )}
    </View>
  )
}
