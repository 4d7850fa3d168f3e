/*
 * Adds the two pages and their separate ticks to the shared signing logic; the step goes from 0 to
 * 1 and not back.
 */
import { useRef, useState } from 'react'
import type { ScrollView } from 'react-native'
import { AnalyticService } from '@/services'
import { useSigning } from '../useSigning'

export const useSIPPDeclarationScreen = () => {
  const signing = useSigning('SIPP')
  const scrollRef = useRef<ScrollView>(null)
  const [currentStepIndex, setCurrentStepIndex] = useState(0)
  const [generalDeclaration, setGeneralDeclaration] = useState(false)
  const [riskDeclaration, setRiskDeclaration] = useState(false)

  const handleContinue = () => {
    AnalyticService.trackEvent('sipp_declaration1_continued')
    // Both pages share one scroll view, which would otherwise keep its offset and open the second
    // page near its end.
    scrollRef.current?.scrollTo({ y: 0, animated: false })
    setCurrentStepIndex(1)
  }

  return {
    ...signing,
    scrollRef,
    currentStepIndex,
    generalDeclaration,
    setGeneralDeclaration,
    riskDeclaration,
    setRiskDeclaration,
    handleContinue,
  }
}
