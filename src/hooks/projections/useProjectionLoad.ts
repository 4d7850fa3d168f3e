import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { shallowEqual } from 'react-redux'
import type { Portfolio } from '@/api'
import { useAppSelector } from '../io/useAppSelector'
import { getProjectionQuery } from './getProjectionQuery'
import type { ProjectedPlan } from './plan'
import { useProjectionIO } from './useProjectionIO'

/** Milliseconds without a change after which the client has stopped typing or sliding. */
const quietTime = 250

/** Keeps the portfolio's stored projection in step with a form, while its screen is in front. */
export const useProjectionLoad = (portfolio: Portfolio, plan: ProjectedPlan | null) => {
  const isFocused = useIsFocused()
  const { fetchGrowProjectionsIO } = useProjectionIO()
  const query = useAppSelector((state) => plan && getProjectionQuery(state, portfolio, plan), shallowEqual)
  const question = query && JSON.stringify([portfolio.id, query])

  const load = useEffectEvent(() => query && fetchGrowProjectionsIO({ portfolioId: portfolio.id, ...query }))
  const lastQuestion = useRef(question)
  useEffect(() => {
    const hasChanged = question !== lastQuestion.current
    lastQuestion.current = question
    if (!isFocused || !question) return undefined
    const timer = setTimeout(() => load(), hasChanged ? quietTime : 0)
    return () => clearTimeout(timer)
  }, [question, isFocused])
}
