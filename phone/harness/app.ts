import type { ComponentType, ReactElement } from 'react'
import { installFakes } from '../fakes'
import { endProcess } from '../fakes/native'
import { phone } from '../fakes/phone'
import type { Intent } from '../fakes/window'
import { openWindow } from '../fakes/window'
import type { Host } from './drawing'
import { checkDrawing, readDrawing } from './drawing'
import { noteFault } from './faults'
import { outside } from './outside'
import { allowTimers, animateEachFrame, endTimers } from './timers'

interface Fiber {
  return: Fiber | null
  stateNode: { containerInfo: { children: Host[] } }
}

interface Renderer {
  root: { _fiber: Fiber }
  unstable_flushSync: (act: () => void) => void
}

export interface Launch extends Intent {
  /** An update starts the app's code anew, in the window that is already open. */
  byUpdate?: boolean
  /** An iPhone runs the app's code before the app is in front. */
  isBehind?: boolean
  /** Called each time React has drawn. */
  onDrawn?: () => void
  /** Something to draw in place of the app; it must `require` what it needs. */
  load?: () => ComponentType
}

/**
 * Globals in which libraries such as the navigation and the animations keep state. If they stayed, the next app would
 * draw in the contexts of the one that has ended, and work out its animated styles in another order.
 */
const leftovers = ['__react_navigation__elements_contexts', '__mapperRegistry', '__mapperRun', '__SENTRY__']

let renderer: Renderer | undefined
let hosts: Host[] = []
let drawings = 0

export const countDrawings = () => drawings

/** The renderer's own list, which it keeps up to date. Its `toJSON` would copy all views at each drawing. */
const findHosts = ({ root }: Renderer) => {
  let fiber = root._fiber
  while (fiber.return) fiber = fiber.return
  return fiber.stateNode.containerInfo.children
}

export const getDrawing = () => readDrawing(hosts)

/** Draws what follows from this before anything else happens, as a phone does. The test's renderer would do it later. */
export const drawAtOnce = (act: () => void) => renderer?.unstable_flushSync(act)

// React schedules its work as it does on a phone, and the steps wait for what they need.
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false })
console.error = noteFault
// An iPhone's libraries remark what only Android has.
console.debug = () => {}

/** Ends the app as the system does: nothing is unmounted, and nothing gets the time to be saved. */
export const endApp = async () => {
  renderer = undefined
  hosts = []
  endTimers()
  endProcess()
  // Lets promises that were already settling finish.
  await outside.sleep(0)
}

const loadRoot = (): ComponentType => {
  const { AppRegistry } = require('react-native')
  const register = jest.spyOn(AppRegistry, 'registerComponent').mockImplementation()
  // An error that the app catches and only reports must fail the journey too.
  const { crash }: typeof import('@/device') = require('@/device')
  crash.captureException = (error) => noteFault('Reported as a crash:', error)
  require(`../../${require('../../package.json').main}`)
  return (register.mock.lastCall![1] as () => ComponentType)()
}

/** A cold start: every module is new, and only what the phone keeps is still there. */
export const launch = async ({ byUpdate, isBehind, onDrawn, load = loadRoot, ...intent }: Launch = {}) => {
  await endApp()
  jest.resetModules()
  for (const name of leftovers) Reflect.deleteProperty(globalThis, name)
  const state = isBehind ? 'background' : 'active'
  Object.assign(phone, { state, alerts: [], prompt: null, restarts: byUpdate ? phone.restarts + 1 : 0 })
  allowTimers()
  animateEachFrame()
  installFakes()
  if (!byUpdate) openWindow(intent)
  const { createElement, Profiler }: typeof import('react') = require('react')
  const create: (root: ReactElement, options: object) => Renderer = require('react-test-renderer').create
  const onRender = () => {
    drawings += 1
    // Not for an app that has ended, and draws once more.
    if (renderer === created) hosts = findHosts(created)
    checkDrawing(getDrawing())
    onDrawn?.()
  }
  const root = createElement(Profiler, { id: 'app', onRender }, createElement(load()))
  const created = create(root, { unstable_isConcurrent: true })
  renderer = created
}
