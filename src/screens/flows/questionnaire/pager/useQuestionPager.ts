/*
 * Builds the ordered steps of a questionnaire and moves through them. The asked questions come
 * from the store and become step names, which `getSteps` places among the screen's own pages;
 * `usePager` keeps the index. Page turns by button go through one function that also records
 * activity, while answers are written straight to the store.
 */
import { useState } from 'react'
import { Animated, Keyboard } from 'react-native'
import { shallowEqual } from 'react-redux'
import type { Question } from '@/api'
import type { Pass } from '@/hooks'
import { isAsked, useAppSelector, useAppStore, useBackBlocker, useOnChange } from '@/hooks'
import { getCurrentAnswers, getQuestionnaire, QuestionnaireActions, trackActivity } from '@/store'
import { usePager } from '@/ui'
import type { Choice } from '../questions/QuestionProps'

export type Step = 'elaboration' | `question-${number}` | 'review-answers' | 'review-portfolio'

interface Options {
  portfolioId: number
  pass: Pass
  /** Puts the pages of the questions among the screen's own. */
  getSteps: (questionSteps: Step[]) => Step[]
}

/** The way through the questions, for the first pass and for a retake. */
export const useQuestionPager = ({ portfolioId, pass, getSteps }: Options) => {
  const { dispatch, getState } = useAppStore()
  // The filter makes a new array at each run. `shallowEqual` compares the questions one by one, so
  // the same questions cause no new drawing.
  const questions = useAppSelector(
    (state) =>
      getQuestionnaire(state, portfolioId).filter((question) => isAsked(state, portfolioId, pass, question)),
    shallowEqual,
  )
  // Steps are named by place among the asked questions, not by question id: the first one asked is
  // 'question-0'.
  const questionSteps = questions.map((_, place): Step => `question-${place}`)
  const steps = getSteps(questionSteps)
  const { paging, index, isFirst, goTo, restart } = usePager(steps)
  // Created once and kept for the life of the hook. Movement writes to it directly, so the
  // progress follows a swipe without redrawing.
  const [position] = useState(() => new Animated.Value(0))

  const hasAnswers = useAppSelector((state) => Object.keys(getCurrentAnswers(state)).length > 0)
  // When the current answers are gone, the client is taken back to the start instead of staying on
  // a page that builds on them.
  useOnChange(hasAnswers, () => {
    if (!hasAnswers) restart()
  })

  const goToPage = (to: number) => {
    dispatch(trackActivity())
    goTo(to)
  }
  const turnByPress = (to: number) => {
    Keyboard.dismiss()
    goToPage(to)
  }
  const handleBack = () => goToPage(index - 1)
  useBackBlocker(true, handleBack)

  /** Makes the choice the current answer at once, with the record id of the earlier answer. */
  const holdAnswer = ({ id: question_id }: Question, choice: Choice) => {
    // Reads the store at the moment of the call, not the last drawing. A question answered for the
    // first time gets a null id.
    const id = getCurrentAnswers(getState())[question_id]?.id ?? null
    const clientAnswer = { id, question_id, goal_id: portfolioId, ...choice }
    dispatch(QuestionnaireActions.setClientAnswer({ clientAnswer }))
  }

  // With 4 steps, position 1 gives a completion of 0.25, an offset of 0.25 and 'Step 2 of 4'.
  return {
    portfolioId,
    paging: { ...paging, onMove: (moved: number) => position.setValue(moved) },
    index,
    isFirst,
    progress: {
      completion: position.interpolate({ inputRange: [0, steps.length], outputRange: [0, 1] }),
      initialOffset: 1 / steps.length,
      label: `Step ${index + 1} of ${steps.length}`,
    },
    // Gives undefined for a step that isn't a question; `QuestionPager` relies on this to tell the
    // pages apart.
    getQuestion: (step?: Step) => questions.find((_, place) => questionSteps[place] === step),
    holdAnswer,
    goNext: () => turnByPress(index + 1),
    handleBack,
    handleRetake: () => turnByPress(0),
  }
}

export type QuestionPaging = ReturnType<typeof useQuestionPager>
