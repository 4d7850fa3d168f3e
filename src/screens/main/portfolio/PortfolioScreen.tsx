import { Header } from '@/components'
import type { ScreenProps } from '@/services'
import { Layout } from '@/ui'
import { contents } from './contents'
import { PortfolioHeader } from './header/PortfolioHeader'
import { useAppReview } from './useAppReview'
import { usePortfolioScreen } from './usePortfolioScreen'

/** The page of one portfolio. */
export const PortfolioScreen = ({ route }: ScreenProps<'PortfolioScreen'>) => {
  const { portfolio, handleBack } = usePortfolioScreen(route.params)
  useAppReview(route.params)
  const Content = portfolio && contents[portfolio.manage_type]
  return (
    <Layout keyboard customHeader testID="portfolio-screen">
      <Header
        hasBackButton
        onLeftPartClick={handleBack}
        headerTitle={portfolio && <PortfolioHeader portfolio={portfolio} />}
      />
      {/* A link may show another portfolio on the same screen. */}
      {Content && <Content key={portfolio.id} portfolio={portfolio} {...route.params} />}
    </Layout>
  )
}
