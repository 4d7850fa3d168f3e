import { StyleSheet, View } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import { Content } from '../../ui/Content'
import { Heading } from '../../ui/Heading'
import { Icon } from '../../ui/Icon'
import { RefreshControl } from '../../ui/RefreshControl'
import { MissingData } from '../errors/MissingData'
import { QuestionnaireAnswers } from './QuestionnaireAnswers'
import type { AnswersPage } from './usePortfolioAnswersScreenContent'
import { usePortfolioAnswersScreenContent } from './usePortfolioAnswersScreenContent'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: margin },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: grid * 5 },
})

const UpdatedNotice = () => {
  const { colors } = useTheme().theme
  return (
    <View style={styles.message}>
      <Icon size={64} source="warningCircle" tintColor={colors.statusWarning} />
      <Heading size={32} align="center">
        Our risk questionnaire has been updated
      </Heading>
      <Typography align="center">
        We've improved our risk questionnaire to better match your investment goals.
      </Typography>
    </View>
  )
}

/** The answers that the platform holds for a portfolio. Without a title the portfolio names them. */
export const PortfolioAnswersScreenContent = ({ title, ...page }: AnswersPage & { title?: string }) => {
  const { key, portfolioTitle, answers, isKnown, isQuestionnaireUpdated, isRefreshFetching, handleRefresh } =
    usePortfolioAnswersScreenContent(page)
  return (
    <Content
      scrollable
      style={styles.page}
      refreshControl={<RefreshControl refreshing={isRefreshFetching} onRefresh={handleRefresh} />}
    >
      {!isKnown && <MissingData dataKey={key} />}
      {isQuestionnaireUpdated && <UpdatedNotice />}
      {isKnown && !isQuestionnaireUpdated && (
        <QuestionnaireAnswers
          title={title ?? portfolioTitle}
          portfolioId={page.portfolioId}
          answers={answers}
        />
      )}
    </Content>
  )
}
