import type { FlowEvent, FlowEvents, FlowName, FlowScreen } from '@/services'
import type { FlowParameters, NeedOf, RootState } from '@/store'
import type { Step } from './steps'

/** What an answer may look at. */
export interface Journey {
  parameters: FlowParameters
  state: RootState
  event: FlowEvent | ''
}

/** A step, or what works it out. */
export type Answer = Step | ((journey: Journey) => Step)

/** One answer for whatever the screen reports, or one for each event and `other` for the rest. */
type ScreenAnswers<Event extends string> = Answer | ({ [E in Event]?: Answer } & { other?: Answer })

export type FlowTable = { [Screen in FlowScreen]?: ScreenAnswers<FlowEvents[Screen]> }

export interface Flow<Name extends FlowName = FlowName> {
  name: Name
  /** What its answers look at. Until all of it is known the journey doesn't begin; a toast tells if it can't. */
  needs?: readonly NeedOf<FlowParameters>[]
  /** The first step. */
  start: Answer
  /** A start that names a screen acts as that screen's report, and the first step is left out. */
  startsMidway?: boolean
  screens: FlowTable
  /** Events answered alike from every screen, before the screen's own answer. */
  everywhere?: Partial<Record<FlowEvent, Answer>>
  /** What a report of a screen outside the table leads to. By default it is ignored. */
  otherScreens?: Answer
  /** Until the navigation has moved, further reports of the same screen are ignored, even with another event. */
  ignoresRepeats?: boolean
  /** When the answer to a report has led nowhere, it is answered again as soon as the parameters change. */
  watchesParameters?: boolean
}

export const createFlow = <Name extends FlowName>(flow: Flow<Name>) => flow

const isStep = (answers: object): answers is Step => 'do' in answers

const pick = (answers: ScreenAnswers<string>, event: string): Answer | undefined => {
  if (typeof answers === 'function' || isStep(answers)) return answers
  return (answers as Record<string, Answer | undefined>)[event] ?? answers.other
}

const work = (answer: Answer | undefined, journey: Journey): Step =>
  typeof answer === 'function' ? answer(journey) : (answer ?? { do: 'stay' })

export const answerStart = (flow: Flow, journey: Journey) => work(flow.start, journey)

/** The next step after a screen has reported. */
export const answerReport = (flow: Flow, screen: FlowScreen, journey: Journey): Step => {
  const everywhere = journey.event && flow.everywhere?.[journey.event]
  if (everywhere) return work(everywhere, journey)
  const answers = flow.screens[screen] as ScreenAnswers<string> | undefined
  return work(answers ? pick(answers, journey.event) : flow.otherScreens, journey)
}
