import type { Id } from '../../src/api/records/common'
import type { Question } from '../../src/api/records/portfolio'

type ExtraData = Question['answers'][number]['extra_data']

interface Outline {
  code: string
  title: string
  type: Question['type']
  answers?: [title: string, extra?: ExtraData][]
  description?: Question['description']
}

export const BUSINESS = 4
const QUESTIONNAIRES = [1, 2, 3, BUSINESS]

const AGE: Outline = { code: 'years_old', title: 'How old are you?', type: 'TEXT' }
const TURNOVER: Outline = {
  code: 'annual_turnover',
  title: 'What is your company’s annual turnover?',
  type: 'TEXT',
}

const OUTLINES: Outline[] = [
  AGE,
  { code: 'total_pre_tax_income_id', title: 'What is your yearly income before tax?', type: 'TEXT' },
  { code: 'monthly_savings_capacity_id', title: 'How much can you save each month?', type: 'TEXT' },
  {
    code: 'investment_period',
    title: 'How long do you want to invest?',
    type: 'SINGLE',
    description: {
      title: 'Why we ask',
      text: 'The longer your money can stay invested, the better it can recover from a fall.',
    },
    answers: [
      ['Less than a year', { time_period: 'Up to 1 year', goals: ['Holiday', 'Emergency fund'] }],
      ['1 to 5 years', { time_period: '1 to 5 years', goals: ['Wedding', 'New car'] }],
      ['Over 5 years', { time_period: '5 years or more', goals: ['Retirement', 'First home'] }],
    ],
  },
  {
    code: 'experience',
    title: 'What have you invested in before?',
    type: 'MULTIPLE',
    answers: [['Shares'], ['Funds'], ['Bonds'], ['None of these', { exclusive: true }]],
  },
  {
    code: 'loss_reaction',
    title: 'Your investments fall by a fifth. What do you do?',
    type: 'SINGLE',
    answers: [['Sell everything'], ['Sell some'], ['Do nothing'], ['Buy more']],
  },
]

const drawing = (place: number) =>
  '<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 96 96">' +
  '<circle cx="48" cy="48" r="44" fill="#DCEBE7"/>' +
  `<path d="M24 66l${8 + place * 2}-18 14 9 ${22 - place}-27" fill="none" stroke="#2F5D62" stroke-width="5"/></svg>`

const write = (questionnaireId: Id, outline: Outline, place: number): Question => {
  const id = 100 * questionnaireId + place
  return {
    id,
    questionnaire_id: questionnaireId,
    code: outline.code,
    title: outline.title,
    description: outline.description ?? { title: '', text: '' },
    svg: drawing(place),
    type: outline.type,
    answers: (outline.answers ?? []).map(([title, extra], index) => ({
      id: 10 * id + index + 1,
      title,
      extra_data: extra ?? null,
    })),
  }
}

export const seedQuestions = (): Question[] =>
  QUESTIONNAIRES.flatMap((questionnaireId) => {
    const isBusiness = questionnaireId === BUSINESS
    return OUTLINES.map((outline, index) =>
      write(questionnaireId, isBusiness && outline === AGE ? TURNOVER : outline, index + 1),
    ).filter(({ code }) => !(isBusiness && code === 'total_pre_tax_income_id'))
  })

export const questionnaireOf = (clientType: string | null, wrapper: string | null): Id | null => {
  if (clientType === 'SME') return BUSINESS
  return { GIA: 1, ISA: 2, SIPP: 3 }[wrapper ?? ''] ?? null
}
