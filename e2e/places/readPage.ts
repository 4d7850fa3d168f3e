import type { Config, Node, Yoga } from 'yoga-layout/load'
import {
  Align,
  BoxSizing,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load'
import type { createTexts } from './texts'

/** A view as the browser has it, with its counterpart in the phone's engine. */
export interface View {
  element: Element
  node: Node
  children: View[]
}

const aligns: Record<string, Align> = {
  auto: Align.Auto,
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
  'space-evenly': Align.SpaceEvenly,
}

const justifies: Record<string, Justify> = {
  center: Justify.Center,
  'flex-end': Justify.FlexEnd,
  'space-between': Justify.SpaceBetween,
  'space-around': Justify.SpaceAround,
  'space-evenly': Justify.SpaceEvenly,
}

const directions: Record<string, FlexDirection> = {
  row: FlexDirection.Row,
  'row-reverse': FlexDirection.RowReverse,
  'column-reverse': FlexDirection.ColumnReverse,
}

const wraps: Record<string, Wrap> = { wrap: Wrap.Wrap, 'wrap-reverse': Wrap.WrapReverse }

const positions: Record<string, PositionType> = {
  static: PositionType.Static,
  absolute: PositionType.Absolute,
  fixed: PositionType.Absolute,
}

/** What scrolls one way is "hidden" for the other. */
const getOverflow = (ways: string[]) => {
  if (ways.includes('auto') || ways.includes('scroll')) return Overflow.Scroll
  return ways.includes('hidden') ? Overflow.Hidden : Overflow.Visible
}

const edges = { left: Edge.Left, top: Edge.Top, right: Edge.Right, bottom: Edge.Bottom }

type Length = number | `${number}%` | undefined

/** Hands the styles over as they were written: with percentages and "auto", not with what came of them. */
const copyStyles = (node: Node, element: Element) => {
  const styles = element.computedStyleMap()
  const drawn = getComputedStyle(element)
  const word = (name: string) => String(styles.get(name))
  const number = (name: string) => Number(word(name))
  const lengthOrAuto = (name: string): Length | 'auto' => {
    const value = styles.get(name)
    if (value instanceof CSSUnitValue) return value.unit === 'percent' ? `${value.value}%` : value.value
    return value instanceof CSSKeywordValue && value.value === 'auto' ? 'auto' : undefined
  }
  const length = (name: string) => {
    const value = lengthOrAuto(name)
    return value === 'auto' ? undefined : value
  }

  const basis = lengthOrAuto('flex-basis')
  const isFlex = word('display').includes('flex')
  node.setFlexDirection((isFlex && directions[word('flex-direction')]) || FlexDirection.Column)
  node.setFlexWrap(wraps[word('flex-wrap')] ?? Wrap.NoWrap)
  node.setFlexGrow(number('flex-grow'))
  node.setFlexShrink(number('flex-shrink'))
  // On phones, `flex: 1` begins at 0 points.
  node.setFlexBasis(basis === '0%' ? 0 : basis)
  node.setJustifyContent(justifies[word('justify-content')] ?? Justify.FlexStart)
  node.setAlignItems(aligns[word('align-items')] ?? Align.Stretch)
  node.setAlignSelf(aligns[word('align-self')] ?? Align.Stretch)
  node.setAlignContent(aligns[word('align-content')] ?? Align.Stretch)
  node.setGap(Gutter.Row, length('row-gap'))
  node.setGap(Gutter.Column, length('column-gap'))

  node.setBoxSizing(word('box-sizing') === 'border-box' ? BoxSizing.BorderBox : BoxSizing.ContentBox)
  node.setWidth(lengthOrAuto('width'))
  node.setHeight(lengthOrAuto('height'))
  node.setMinWidth(length('min-width'))
  node.setMinHeight(length('min-height'))
  node.setMaxWidth(length('max-width'))
  node.setMaxHeight(length('max-height'))
  const [, width, height = 1] = /^([\d.]+)(?: \/ ([\d.]+))?$/.exec(word('aspect-ratio')) ?? []
  if (width) node.setAspectRatio(Number(width) / Number(height))

  node.setPositionType(positions[word('position')] ?? PositionType.Relative)
  node.setOverflow(getOverflow([word('overflow-x'), word('overflow-y')]))
  for (const [name, edge] of Object.entries(edges)) {
    node.setPosition(edge, length(name))
    node.setMargin(edge, lengthOrAuto(`margin-${name}`))
    node.setPadding(edge, length(`padding-${name}`))
    // As written it is 3 points, in newer browsers even where there is no border.
    node.setBorder(edge, Number.parseFloat(drawn.getPropertyValue(`border-${name}-width`)))
  }
}

const hasOwnSize = (element: Element) => element.matches('svg, img, input, textarea, iframe, video, canvas')

const getContentSize = (element: Element) => {
  const { paddingLeft, paddingTop, paddingRight, paddingBottom } = getComputedStyle(element)
  return {
    width: element.clientWidth - Number.parseFloat(paddingLeft) - Number.parseFloat(paddingRight),
    height: element.clientHeight - Number.parseFloat(paddingTop) - Number.parseFloat(paddingBottom),
  }
}

/** Reads the views of a page into the phone's engine. */
export const createReader = (yoga: Yoga) => {
  // Where a view stands goes by its own styles alone, and many have the same.
  const looks = new Map<string, { display: string; styled: Node }>()
  const getLook = (element: Element) => {
    const key = ['class', 'style', 'width', 'height'].map((name) => element.getAttribute(name)).join('|')
    const known = looks.get(element.localName + key)
    if (known) return known
    const look = { display: String(element.computedStyleMap().get('display')), styled: yoga.Node.create() }
    copyStyles(look.styled, element)
    looks.set(element.localName + key, look)
    return look
  }

  const isText = (element: Element) =>
    [...element.childNodes].some(
      (child) =>
        child instanceof Text || (child instanceof Element && getLook(child).display.startsWith('inline')),
    )

  /** `texts` learns which ones it must be able to measure. */
  return (page: Element, config: Config, texts: ReturnType<typeof createTexts>) => {
    const create = (element: Element, content: Iterable<Element> = []): View => {
      const node = yoga.Node.create(config)
      const children = [...content].flatMap(read)
      for (const [place, child] of children.entries()) node.insertChild(child.node, place)
      return { element, node, children }
    }
    const read = (element: Element): View[] => {
      const { display, styled } = getLook(element)
      if (display === 'none') return []
      if (display === 'contents') return [...element.children].flatMap(read)
      const isDrawing = hasOwnSize(element)
      const isLeaf = isDrawing || (!display.includes('flex') && isText(element))
      const view = create(element, isLeaf ? [] : element.children)
      view.node.copyStyle(styled)
      if (isDrawing) {
        const size = getContentSize(element)
        view.node.setMeasureFunc(() => size)
      } else if (isLeaf) texts.add(view.node, element)
      return [view]
    }
    const root = create(page, page.children)
    root.node.setWidth(page.clientWidth)
    root.node.setHeight(page.clientHeight)
    return root
  }
}
