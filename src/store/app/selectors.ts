/*
 * Reads the app slice; several of the selectors supply a default where an optional field is
 * absent.
 */
import type { RootState } from '../types'

/**
 * One shared array, so an absent list gives the same reference on every read and does not look
 * like a change.
 */
const noVersions: string[] = []

export const getLastRefreshTime = ({ app }: RootState) => app.lastRefreshTime

export const getOnFido = ({ app }: RootState) => app.onFido

export const getOnFidoPhoto = ({ app }: RootState, type: string, side = 'front') =>
  app.onFidoPhotos?.[type]?.[side]

export const getAppTheme = ({ app }: RootState) => app.appTheme ?? 'system'

export const getBackgroundStatus = ({ app }: RootState) => app.isBackground === true

/**
 * Counts keys, not values: an entry that is present but false still makes the group count as
 * fetching.
 */
export const isFetching = ({ app }: RootState, group: string) =>
  Object.keys(app.io?.[group]?.fetching ?? {}).length > 0

export const getFetchingByType = ({ app }: RootState, group: string, type: string) =>
  app.io?.[group]?.fetching[type] ?? false

/** Whether a payment has led to the question about pushes already. */
export const isPushSkipping = ({ app }: RootState) => app.isPushSkipping === true

export const getHighlighting = ({ app }: RootState) => app.highlighting

/**
 * An absent or non-numeric value gives NaN, which becomes 0; the text '512' gives 512.
 */
export const getMinimalBuildNumber = ({ app }: RootState) => Number(app.minimalBuildNumber) || 0

export const getAPIDeprecationStatus = ({ app }: RootState) => app.isAPIVersionDeprecated ?? false

export const getSkippedAppVersions = ({ app }: RootState) => app.skippedUpdateVersions ?? noVersions

export const getRecommendedAppVersion = ({ app }: RootState) => app.recommendedAppVersion
