/*
 * Gives the heading that the dashboard shows for each account type.
 */
import type { Wrapper } from '@/api'

export const sectionTitles: Record<Wrapper, string> = { GIA: 'General', ISA: 'ISA', SIPP: 'Personal Pension' }
