import type { RootState } from '../types'

export const getCompany = ({ company }: RootState) => company.content
