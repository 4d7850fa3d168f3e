import type { ComponentType, ReactElement } from 'react'
import { installFakes } from '../fakes'
import { endProcess } from '../fakes/native'
import { phone } from '../fakes/phone'
import type { Intent } from '../fakes/window'
import { openWindow } from '../fakes/window'
import type { Drawn } from './drawing'
import { checkDrawing } from './drawing'
import { noteFault } from './faults'
import { outside } from './outside'
import { allowTimers, animateEachFrame, endTimers } from './timers'

interface Renderer {
  toJSON: () => Drawn | Drawn[] | null
}

export interface Launch extends Intent {
  /** Not opened: an update starts its code anew, in the window that is there. */
  byUpdate?: boolean
  /** Called each time React has drawn. */
  onDrawn?: () => void
  /** Something to draw in place of the app; it must `require` what it needs. */
  load?: () => ComponentType
}

/**
 * What the navigation and the animations keep outside their modules. With those of an app that has ended, the next
 * one would draw in its contexts, and work out its animated styles in another order.
 */
const leftovers = ['__react_navigation__elements_contexts', '__mapperRegistry', '__mapperRun', '__SENTRY__']

let renderer: Renderer | undefined
let drawings = 0

export const countDrawings = () => drawings

export const getDrawing = () => [renderer?.toJSON() ?? []].flat()

// React schedules its work as it does on a phone, and the steps wait for what they need.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
console.error = noteFault

/** As the system kills it: nothing is unmounted, and nothing gets the time to be saved. */
export const endApp = async () => {
  renderer = undefined
  endTimers()
  endProcess()
  // Promises that were already settling run out.
  await outside.sleep(0)
}

const loadRoot = (): ComponentType => {
  const { AppRegistry } = require('react-native')
  const register = jest.spyOn(AppRegistry, 'registerComponent').mockImplementation()
  // What the app catches and only reports would pass unseen.
  const { crash }: typeof import('@/device') = require('@/device')
  crash.captureException = (error) => noteFault('Reported as a crash:', error)
  require(`../../${require('../../package.json').main}`)
  return (register.mock.lastCall![1] as () => ComponentType)()
}

/** A cold start: every module is new, and only what the phone keeps is still there. */
export const launch = async ({ byUpdate, onDrawn, load = loadRoot, ...intent }: Launch = {}) => {
  await endApp()
  jest.resetModules()
  for (const name of leftovers) Reflect.deleteProperty(globalThis, name)
  Object.assign(phone, { state: 'active', alerts: [], restarts: byUpdate ? phone.restarts + 1 : 0 })
  allowTimers()
  animateEachFrame()
  installFakes()
  if (!byUpdate) openWindow(intent)
  const { createElement, Profiler }: typeof import('react') = require('react')
  const create: (root: ReactElement, options: object) => Renderer = require('react-test-renderer').create
  const onRender = () => {
    drawings += 1
    checkDrawing(getDrawing())
    onDrawn?.()
  }
  const root = createElement(Profiler, { id: 'app', onRender }, createElement(load()))
  renderer = create(root, { unstable_isConcurrent: true })
}
