import { noteFault } from './faults'

/** A native view as React last drew it. */
export interface Drawn {
  type: string
  // biome-ignore lint/suspicious/noExplicitAny: each native view has its own
  props: Record<string, any>
  children: (Drawn | string)[] | null
}

/** A view with those around it, the outermost first. */
export type Place = { view: Drawn; around: Drawn[] }

export const flattenStyle = (style: unknown): Record<string, unknown> =>
  Object.assign({}, ...[style].flat(Number.POSITIVE_INFINITY))

export const isHidden = ({ props }: Drawn) =>
  props['aria-hidden'] || props.activityState === 0 || flattenStyle(props.style).display === 'none'

/** In the order of drawing: what lies on top comes last. */
export const listViews = (views: Drawn['children'], skip = isHidden, around: Drawn[] = []): Place[] =>
  (views ?? []).flatMap((view) =>
    typeof view === 'string' || skip(view)
      ? []
      : [{ view, around }, ...listViews(view.children, skip, [...around, view])],
  )

export const readText = (view: Drawn | string): string =>
  typeof view === 'string'
    ? // Hyphens that only show at the end of a line, and spaces that don't break.
      view.replaceAll('\u00ad', '').replaceAll('\u00a0', ' ')
    : (view.children ?? []).map(readText).join('')

const hasNaN = (value: unknown): boolean => {
  if (typeof value === 'string') return /NaN(?![a-z])/.test(value)
  if (Array.isArray(value)) return value.some(hasNaN)
  const isPlain = typeof value === 'object' && value?.constructor === Object && !('$$typeof' in value)
  return isPlain ? Object.values(value).some(hasNaN) : Number.isNaN(value)
}

/** What may hold numbers to draw from: all properties of an SVG element, and the style of any other view. */
const getShape = ({ type, props }: Drawn) => (type.startsWith('RNSVG') ? Object.entries(props) : props.style)

/** How a text asks to be aligned, and how its first words do, which may have a style of their own. */
const getAligns = (text: Drawn, around: unknown = 'left'): unknown[] => {
  const own = flattenStyle(text.props.style).textAlign ?? around
  const [first] = text.children ?? []
  return [own, typeof first === 'object' ? getAligns(first, own).at(-1) : own]
}

/** Notes faults that a browser forgives, and on which a phone crashes or draws something else. */
export const checkDrawing = (views: Drawn[]) => {
  for (const { view, around } of listViews(views, () => false)) {
    const where = () => [...around, view].flatMap(({ props }) => props.testID ?? []).join(' > ')
    const texts = view.children?.filter((child) => typeof child === 'string') ?? []
    if (texts.length && view.type !== 'Text')
      noteFault(`"${texts.join('')}" stands outside a Text: ${where()}`)
    const [align, firstAlign] = view.type === 'Text' ? getAligns(view) : []
    if (align !== firstAlign && around.at(-1)?.type !== 'Text')
      noteFault(`"${readText(view)}" is aligned as its first words say, "${firstAlign}": ${where()}`)
    if (around.at(-1)?.type === 'RCTScrollView' && 'marginBottom' in flattenStyle(view.props.style))
      noteFault(`Nothing scrolls to a margin at the end of a list; it needs padding: ${where()}`)
    if (hasNaN([texts, getShape(view)])) noteFault(`NaN is drawn in a ${view.type}: ${where()}`)
  }
}
