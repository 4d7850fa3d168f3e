import type { ComponentType } from 'react'
import { useAppSelector } from '@/hooks'
import { getCurrentAnswers } from '@/store'
import { MultiVariantQuestion } from './MultiVariantQuestion'
import type { QuestionProps } from './QuestionProps'
import { SingleVariantQuestion } from './SingleVariantQuestion'
import { TextQuestion } from './TextQuestion'

const pages: Partial<Record<string, ComponentType<QuestionProps>>> = {
  SINGLE: SingleVariantQuestion,
  MULTIPLE: MultiVariantQuestion,
  TEXT: TextQuestion,
}

/** The page for the question's type, showing what was answered before. */
export const QuestionPage = ({ question, onAnswer }: Omit<QuestionProps, 'held'>) => {
  const held = useAppSelector((state) => getCurrentAnswers(state)[question.id])
  const Page = pages[question.type]
  return Page ? <Page question={question} held={held} onAnswer={onAnswer} /> : null
}
