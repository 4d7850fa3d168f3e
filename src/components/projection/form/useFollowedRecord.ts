import { useEffect, useEffectEvent, useRef } from 'react'
import type { UseFormReturn } from 'react-hook-form'
import { shallowEqual } from 'react-redux'
import type { Portfolio } from '@/api'
import type { Plan } from '@/hooks'
import { useAppSelector } from '@/hooks'
import { compare } from '@/services'
import type { PlanForm } from './planForm'
import { getStartingValues, toPlan } from './planForm'

type Form = Pick<UseFormReturn<PlanForm, unknown, Plan>, 'getValues' | 'setValue'>

/**
 * A field that the client hasn't changed follows the stored record. Otherwise a reload would make the old value look
 * like a change of theirs, and saving would put it back.
 */
export const useFollowedRecord = (portfolio: Portfolio, { getValues, setValue }: Form) => {
  const stored = useAppSelector((state) => getStartingValues(state, portfolio), shallowEqual)
  const followed = useRef(stored)
  const follow = useEffectEvent(() => {
    const [entered, before] = [toPlan(getValues()), toPlan(followed.current)]
    for (const name of Object.keys(stored) as (keyof PlanForm)[]) {
      const isUntouched = compare(entered[name], before[name]) === 0
      // The amount that the client typed here has led to this plan, or is older.
      const hasNewPlan = name === 'monthly_deposit' && stored.monthly_deposit !== ''
      if ((isUntouched || hasNewPlan) && stored[name] !== followed.current[name]) setValue(name, stored[name])
    }
    followed.current = stored
  })
  useEffect(() => follow(), [stored])
}
