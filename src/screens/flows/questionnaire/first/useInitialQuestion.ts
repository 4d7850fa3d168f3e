/*
 * Prepares the opening page of the questionnaire, where the client enters an amount and, in some
 * cases, an age. The values live in the figures form; store data sets the wording, the minimum and
 * whether an age is needed. Once the fields pass their rules, the form's values are turned into an
 * `InitialAnswer` and handed to `onAnswer`, so sending and paging are left to the caller.
 */
import { useRef } from 'react'
import { useFormState } from 'react-hook-form'
import type { ScrollView } from 'react-native'
import type { Question } from '@/api'
import { amountRules } from '@/fields'
import { ageCode, useAppSelector, useDevFeatureToggle } from '@/hooks'
import { formatMoney } from '@/services'
import { getClient, getDictionaryValue, getOwner, getQuestionnaire, isClientIndividual } from '@/store'
import { useFiguresForm } from '../questions/fields'

export interface InitialAnswer {
  amount: string
  /** Where the age has no page of its own. */
  age?: { question: Question; value: string }
}

export interface InitialQuestionProps {
  portfolioId: number
  onAnswer: (answer: InitialAnswer) => unknown
}

export const useInitialQuestion = ({ portfolioId, onAnswer }: InitialQuestionProps) => {
  const isNewQuestionnaireEnabled = useDevFeatureToggle('new-questionnaire')
  const isClientPersonal = useAppSelector((state) => isClientIndividual(getClient(state)))
  const ageOnFile = useAppSelector((state) => getOwner(state)?.age)
  const minimum = useAppSelector((state) => getDictionaryValue(state, 'initial_deposit_min', 100))
  const questions = useAppSelector((state) => getQuestionnaire(state, portfolioId))
  const { control, handleSubmit } = useFiguresForm()
  const { errors } = useFormState({ control })
  const scrollRef = useRef<ScrollView>(null)
  // Stays undefined for a client that isn't an individual, with the toggle on, or when no question
  // has the age's code. The answer then carries no age.
  const question =
    isClientPersonal && !isNewQuestionnaireEnabled
      ? questions.find(({ code }) => code === ageCode)
      : undefined

  return {
    isNewQuestionnaireEnabled,
    amountTitle: isClientPersonal ? 'I would like to invest' : 'How much would your company like to invest?',
    /** Absent when the age isn't asked here. */
    ageTitle: ageOnFile ? undefined : question?.title,
    control,
    rules: {
      required: 'Initial investment can’t be empty',
      min: { value: Number(minimum), message: `Initial investment must be at least ${formatMoney(minimum)}` },
      validate: amountRules(0).lessThanMaximum,
    },
    scrollRef,
    /** Scrolls to the amount's error, which would otherwise lie behind the footer on a small phone. */
    handleGrowth: () => {
      // Does nothing while the amount has no error, so a change in layout doesn't move a valid
      // page.
      if (isNewQuestionnaireEnabled && errors.amount) scrollRef.current?.scrollToEnd()
    },
    // `handleSubmit` returns a function, hence the call at the end. The age on file wins over the
    // typed one: with 40 on file no age field is titled, yet '40' is still sent with its question.
    handleContinue: () =>
      handleSubmit(({ amount, age }) =>
        onAnswer({ amount, age: question && { question, value: String(ageOnFile || age) } }),
      )(),
  }
}
