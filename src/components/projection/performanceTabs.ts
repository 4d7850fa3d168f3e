/** The two ways to look at a plan, in the order of their tabs. */
export const PerformanceType = { FutureProjections: 0, PastPerformance: 1 } as const

export const performanceTabs = ['Future projections', 'Past performance']
