import type { Theme } from '../../ThemeContext'
import { lazily } from '../lazily'
import { filter, inputField, search, sort } from './marks'
import { checkbox, radioButton } from './selection'

export const components = (theme: Theme) =>
  lazily({
    checkbox: () => checkbox(theme),
    filter,
    inputField: () => inputField(theme),
    radioButton: () => radioButton(theme),
    search: () => search(theme),
    sort,
  })
