/*
 * Shows the client what each chargeable portfolio costs, grouped under the dashboard's section
 * titles. useFees supplies the list, already filtered and sorted, along with the refresh state for
 * the page and the action behind the button. Costs that depend on the funds and trades themselves
 * follow as fixed notes.
 */
import { View } from 'react-native'
import { Button, SmallPrint } from '@/ui'
import { sectionTitles } from '../../dashboard/section/sectionTitles'
import { SettingsPage } from '../SettingsPage'
import { WrapperGroups } from '../WrapperGroups'
import { PortfolioCard } from './PortfolioCard'
import { useFees } from './useFees'

/**
 * Each paragraph also serves as its own React key below, so no two may be the same. They are plain
 * text and take no figures from the portfolios listed above.
 */
const otherCosts = [
  'Transaction costs — incurred as a result of the acquisition and disposal of investments. Including brokerage commissions, stamp duty and spreads.',
  'Ongoing charges — the cost of the funds you hold. These costs are taken by the fund manager rather than Brimvale and are represented as the funds Total Expense ratio (TER)',
  'These costs & charges are not taken by Brimvale and depend on activity within your portfolio. We provide a summary of these in your cost & charges report annually.',
]

export const FeesScreen = () => {
  const { portfolios, handleTransactions, isRefreshFetching, handleRefresh } = useFees()
  return (
    <SettingsPage isRefreshing={isRefreshFetching} onRefresh={handleRefresh}>
      <WrapperGroups
        items={portfolios}
        titles={sectionTitles}
        titleSize={20}
        renderItem={(portfolio) => <PortfolioCard key={portfolio.id} portfolio={portfolio} />}
      />
      <View>
        <Button title="View fee transactions" type="outline" block onPress={handleTransactions} />
      </View>
      {otherCosts.map((text) => (
        <SmallPrint key={text} size={14}>
          {text}
        </SmallPrint>
      ))}
    </SettingsPage>
  )
}
