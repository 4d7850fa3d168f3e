import { Typography } from '@/theme'
import { useBrimvaleLinks } from '../../sheets/links/useBrimvaleLinks'
import { TextLink } from '../../ui/TextLink'

/** The warning about an ETF that settles slowly. */
export const SettlementRiskText = ({ size }: { size: 14 | 16 }) => {
  const { handlePressOnSettlementRisk } = useBrimvaleLinks()
  return (
    <Typography size={size}>
      Buy and sell trades for this ETF may take longer to settle than the usual two business days (‘T+2’).
      Read more{' '}
      <TextLink size={size} onPress={handlePressOnSettlementRisk}>
        here
      </TextLink>
      .
    </Typography>
  )
}
