/*
 * Adds the tick and the current tax year to the shared signing logic.
 */
import { useState } from 'react'
import { taxYear } from '@/services'
import { useSigning } from '../useSigning'

export const useISADeclarationScreen = () => {
  const [agreement, setAgreement] = useState(false)
  return { ...useSigning('ISA'), agreement, setAgreement, taxYear: taxYear() }
}
