import type { PayloadAction } from '@reduxjs/toolkit'
import { createSlice } from '@reduxjs/toolkit'
import type { ClientAnswer, Portfolio, Question } from '@/api'

/** What the questions depend on. */
export interface QuestionnaireType {
  manageType: Portfolio['manage_type']
  regulatoryType: Portfolio['regulatory_type']
  presetType: Portfolio['preset_type']
}

export interface Questionnaire {
  portfolioType: QuestionnaireType
  /** In the order in which they are asked. */
  questions: Question[]
}

/** Question id -> answer. */
type AnswerMap = Record<number, ClientAnswer>

/** The key of a kind of portfolio; several kinds may share a questionnaire. */
export const getKind = ({ manageType, regulatoryType, presetType }: QuestionnaireType) =>
  [manageType, regulatoryType, presetType].join()

interface QuestionnaireState {
  /** The newest of each kind. */
  content: Record<string, Questionnaire | undefined>
  /** Given in the questionnaire that is being taken. */
  currentAnswers: AnswerMap
  /** What the platform holds, by portfolio id. */
  portfolioAnswers: Record<number, AnswerMap>
}

const initialState: QuestionnaireState = { content: {}, currentAnswers: {}, portfolioAnswers: {} }

const slice = createSlice({
  name: 'questionnaire',
  initialState,
  reducers: {
    setQuestions: (state, { payload }: PayloadAction<Questionnaire>) => {
      state.content[getKind(payload.portfolioType)] = payload
      state.currentAnswers = {}
    },
    setPortfolioAnswers: (
      state,
      { payload }: PayloadAction<{ portfolioId: number; clientAnswers: ClientAnswer[] }>,
    ) => {
      state.portfolioAnswers[payload.portfolioId] = Object.fromEntries(
        payload.clientAnswers.map((answer) => [answer.question_id, answer]),
      )
    },
    setClientAnswer: (state, { payload }: PayloadAction<{ clientAnswer: ClientAnswer }>) => {
      state.currentAnswers[payload.clientAnswer.question_id] = payload.clientAnswer
    },
    deleteClientAnswers: (state) => {
      state.currentAnswers = {}
    },
  },
})

export const QuestionnaireActions = slice.actions
export const reducer = slice.reducer
