import type { Node } from 'yoga-layout/load'
import { MeasureMode } from 'yoga-layout/load'

const free = `position: absolute; box-sizing: border-box; height: auto; min-width: 0; max-width: none; min-height: 0;
  max-height: none; margin: 0; border: 0; padding: 0; transform: none; width: `

const onPhone = 'data-on-phone'

/** Measures texts as the browser sets them, on copies outside the page. */
export const createTexts = () => {
  const host = document.createElement('div')
  host.style =
    'position: absolute; width: 0; height: 0; overflow: hidden; visibility: hidden; contain: strict'

  // On phones a text shrinks only where a style says so. Whatever does wins over a layer.
  host.innerHTML = `<style>@layer { [${onPhone}] { flex-shrink: 0 } }</style>`
  const shrinks: (() => void)[] = []

  const add = (node: Node, element: Element) => {
    const copy = element.cloneNode(true) as HTMLElement
    const style = `${copy.getAttribute('style') ?? ''}; ${free}`
    copy.setAttribute('style', `${style}max-content`)
    copy.setAttribute(onPhone, '')
    host.append(copy)
    shrinks.push(() => node.setFlexShrink(Number(getComputedStyle(copy).flexShrink)))
    const heights = new Map<number, number>()
    const getHeight = (width: number) => {
      const known = heights.get(width)
      if (known !== undefined) return known
      copy.style.width = `${width}px`
      const { height } = copy.getBoundingClientRect()
      heights.set(width, height)
      return height
    }
    let onOneLine: DOMRect | undefined
    node.setMeasureFunc((width, widthMode, height, heightMode) => {
      onOneLine ??= copy.getBoundingClientRect()
      const isOneLine = widthMode === MeasureMode.Undefined || onOneLine.width < width + 0.01
      const needed = isOneLine ? onOneLine.height : getHeight(width)
      return {
        width: isOneLine ? onOneLine.width : width,
        // Phones give a text no more than there is.
        height: heightMode === MeasureMode.AtMost ? Math.min(needed, height) : needed,
      }
    })
  }
  return {
    add,
    show: () => document.documentElement.append(host),
    shrinkAsOnPhones: () => {
      for (const shrink of shrinks) shrink()
    },
    remove: () => host.remove(),
  }
}
