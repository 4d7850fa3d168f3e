import { noteFault } from './faults'

/** A native view as React last drew it. */
export interface Drawn {
  type: string
  // biome-ignore lint/suspicious/noExplicitAny: each native view has its own
  props: Record<string, any>
  children: (Drawn | string)[] | null
}

/** What the test's renderer keeps of a native view, or of a text. */
export interface Host {
  tag: 'INSTANCE' | 'TEXT'
  isHidden: boolean
  text: string
  type: string
  props: Record<string, unknown>
  children: Host[]
}

const drawn = new WeakMap<Host, { props: unknown; view: Drawn }>()

/** Gives the same view for as long as nothing of it or in it has changed: React draws hundreds of times in a journey. */
const read = (host: Host): Drawn | string => {
  if (host.tag === 'TEXT') return host.text
  const children = readDrawing(host.children)
  const last = drawn.get(host)
  const old = last?.view.children ?? []
  if (
    last?.props === host.props &&
    old.length === children.length &&
    old.every((child, at) => child === children[at])
  )
    return last.view
  const { children: _, ...props } = host.props
  const view = { type: host.type, props, children: children.length ? children : null }
  drawn.set(host, { props: host.props, view })
  return view
}

export const readDrawing = (hosts: Host[]) => hosts.filter(({ isHidden }) => !isHidden).map(read)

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

/** Faults that a browser forgives, and on which a phone crashes or draws something else. */
const findFaults = (view: Drawn, around: Drawn[]) => {
  const faults: string[] = []
  const texts = view.children?.filter((child) => typeof child === 'string') ?? []
  if (texts.length && view.type !== 'Text') faults.push(`"${texts.join('')}" stands outside a Text`)
  const [align, firstAlign] = view.type === 'Text' ? getAligns(view) : []
  if (align !== firstAlign && around.at(-1)?.type !== 'Text')
    faults.push(`"${readText(view)}" is aligned as its first words say, "${firstAlign}"`)
  if (around.at(-1)?.type === 'RCTScrollView' && 'marginBottom' in flattenStyle(view.props.style))
    faults.push('Nothing scrolls to a margin at the end of a list; it needs padding')
  if (hasNaN([texts, getShape(view)])) faults.push(`NaN is drawn in a ${view.type}`)
  return faults
}

/** Views that have no fault in them, and get none until they are drawn anew. */
const sound = new WeakSet<Drawn>()

/** Notes the faults of all views but those known to be sound, and answers whether these are sound now. */
export const checkDrawing = (views: Drawn['children'], around: Drawn[] = []) => {
  let areSound = true
  for (const view of views ?? []) {
    if (typeof view === 'string' || sound.has(view)) continue
    const path = [...around, view]
    const faults = findFaults(view, around)
    for (const fault of faults)
      noteFault(`${fault}: ${path.flatMap(({ props }) => props.testID ?? []).join(' > ')}`)
    // What is animated changes without being drawn.
    const isStill = !faults.length && !('jestAnimatedStyle' in view.props)
    if (checkDrawing(view.children, path) && isStill) sound.add(view)
    else areSound = false
  }
  return areSound
}
