/*
 * Draws a questionnaire from the state of `useQuestionPager`: header, progress and the moving
 * pages, with an overlay while work goes on. The pager asks `renderStep` for each page by its step
 * name, and answers travel back through the callbacks. It holds no state of its own, so the caller
 * decides what an answer or a confirmation leads to.
 */
import type { ReactNode } from 'react'
import type { Question } from '@/api'
import { Header, LoadingOverlay } from '@/components'
import { Layout, Pager, Progress } from '@/ui'
import { QuestionPage } from '../questions/QuestionPage'
import type { Choice } from '../questions/QuestionProps'
import { ReviewAnswers } from '../questions/ReviewAnswers'
import type { QuestionPaging, Step } from './useQuestionPager'

interface QuestionPagerProps {
  title?: string
  pager: QuestionPaging
  isWorking: boolean
  onAnswer: (question: Question, choice: Choice) => unknown
  /** "Continue" under the list of answers. */
  onConfirm: () => unknown
  onCancel: () => void
  /** The pages that are neither a question nor the list of answers. */
  renderPage?: (step: Step, isShown: boolean) => ReactNode
}

/** The whole screen of a questionnaire. */
export const QuestionPager = ({
  title,
  pager,
  isWorking,
  onAnswer,
  onConfirm,
  onCancel,
  renderPage,
}: QuestionPagerProps) => {
  // Questions are tried first, then the caller's own pages; what remains is the list of answers. A
  // step of the caller's without `renderPage` draws nothing.
  const renderStep = (step: Step, isShown: boolean) => {
    const question = pager.getQuestion(step)
    // `isShown` drops an answer from a page that isn't the one shown, which would otherwise turn
    // the wrong page.
    if (question)
      return <QuestionPage question={question} onAnswer={(choice) => isShown && onAnswer(question, choice)} />
    if (step !== 'review-answers') return renderPage?.(step, isShown)
    return (
      <ReviewAnswers
        portfolioId={pager.portfolioId}
        onSubmit={() => isShown && onConfirm()}
        onRetake={pager.handleRetake}
      />
    )
  }
  return (
    <Layout>
      <Header
        title={title}
        hasBackButton={!pager.isFirst}
        onLeftPartClick={pager.handleBack}
        rightPartText="Cancel"
        onRightPartClick={onCancel}
      />
      <Progress {...pager.progress} />
      <Pager {...pager.paging} testID="questionnaire-pager" renderPage={renderStep} />
      <LoadingOverlay visible={isWorking} title="The Brimvale is working" />
    </Layout>
  )
}
