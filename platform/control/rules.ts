import type { Rule } from './schemas'
import type { ActiveRule, ControlState } from './state'

export interface Asked {
  method: string
  /** From the root, without doubled slashes. */
  path: string
  /** Below the API base, when it is there. */
  apiPath: string | null
  query: URLSearchParams
}

const literal = (text: string) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')

const toPattern = (path: string) => {
  const source = `/${path}`
    .replace(/\/{2,}/g, '/')
    .split(/(\*\*|\*)/)
    .map((part) => (part === '**' ? '.*' : part === '*' ? '[^/]+' : literal(part)))
    .join('')
  return new RegExp(`^${source}$`)
}

/** A pattern that begins with a wildcard means the API, never pictures or outside services. */
export const matchesPath = (pattern: string, { path, apiPath }: Pick<Asked, 'path' | 'apiPath'>) => {
  const expression = toPattern(pattern)
  if (apiPath !== null) return expression.test(apiPath) || expression.test(path)
  return !/^\/*\*/.test(pattern) && expression.test(path)
}

const timesOf = ({ times, delay }: Rule) => times ?? (Array.isArray(delay) ? delay.length : 1)

const applies = ({ rule, used }: ActiveRule, asked: Asked) =>
  used < timesOf(rule) &&
  (rule.method === undefined || rule.method.toUpperCase() === asked.method) &&
  matchesPath(rule.path, asked) &&
  Object.entries(rule.query ?? {}).every(([key, value]) => asked.query.getAll(key).includes(value))

/** The rule that answers this request, with its delay; it has one call less from now on. */
export const takeRule = (control: ControlState, asked: Asked): { rule: Rule; delay: number } | null => {
  const active = control.rules.find((each) => applies(each, asked))
  if (!active) return null
  const { delay = 0 } = active.rule
  const taken = { rule: active.rule, delay: Array.isArray(delay) ? (delay[active.used] ?? 0) : delay }
  active.used += 1
  return taken
}
