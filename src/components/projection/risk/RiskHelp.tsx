import { useRef } from 'react'
import type { Portfolio } from '@/api'
import { navigate } from '@/services'
import { isNew } from '@/store'
import { Typography } from '@/theme'
import type { BottomSheetHandle } from '../../../sheets/bottomSheet/createSheetControl'
import { TextLink } from '../../../ui/TextLink'
import type { HelpProps } from '../../info/Help'
import { Help } from '../../info/Help'

const explanation =
  'When completing your questionnaire we assess which portfolios are suitable for you, balancing the desired reward with taking a level of risk that you are comfortable with. Depending on your answers to the questionnaire, some portfolios may not be suitable for you.\n' +
  'If you believe this is incorrect, or your risk outlook has changed, you can retake the risk questionnaire'

/** Why the slider doesn't reach every risk, and what the client can do about it. */
export const RiskHelp = ({ portfolio, iconName }: { portfolio: Portfolio } & Pick<HelpProps, 'iconName'>) => {
  const sheetRef = useRef<BottomSheetHandle>(null)
  const openAnswers = () => {
    sheetRef.current?.dismiss()
    navigate('Entities', 'PortfolioSettingsScreen', { portfolioId: portfolio.id })
  }
  const renderContent = () => (
    <Typography size={14}>
      {explanation}
      {!isNew(portfolio) && (
        <>
          {' in the '}
          <TextLink onPress={openAnswers}>profile section</TextLink>
        </>
      )}
      , or contact the support team.
    </Typography>
  )
  return <Help ref={sheetRef} title="Suitable Portfolios" content={renderContent} iconName={iconName} />
}
