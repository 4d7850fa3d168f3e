/*
 * Gathers the component pictures of one theme under the keys that picture paths use. The entries
 * are functions, so writing the table draws nothing by itself; lazily receives the builders and
 * not their results.
 */
import type { Theme } from '../../ThemeContext'
import { lazily } from '../lazily'
import { isaSheet, sippSheet } from './accounts'
import { chart, digitKeyboard, emptyLogo, portfolioType, securityLabels } from './badges'
import { filter, inputField, search, sort } from './marks'
import { featuredPartner } from './partners'
import { review } from './review'
import { savingsPlanBanner } from './savingsPlanBanner'
import { checkbox, radioButton } from './selection'

/**
 * Builders that read colours are wrapped to bind this theme; those without a parameter are passed
 * as they are.
 */
export const components = (theme: Theme) =>
  lazily({
    chart: () => chart(theme),
    checkbox: () => checkbox(theme),
    digitKeyboard,
    featuredPartner,
    filter,
    inputField: () => inputField(theme),
    isaSheet,
    // The key differs from the builder's name, so the full path is "components.logo.emptyLogo".
    logo: () => emptyLogo(theme),
    portfolioType: () => portfolioType(theme),
    radioButton: () => radioButton(theme),
    review: () => review(theme),
    savingsPlanBanner: () => savingsPlanBanner(theme),
    search: () => search(theme),
    securityLabels: () => securityLabels(theme),
    sippSheet,
    sort,
  })
