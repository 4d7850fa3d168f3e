import type { Component } from 'react'
import type { Drawn } from '../harness/drawing'
import { flattenStyle } from '../harness/drawing'
import { describeView } from './description'
import { fakeNativeModule } from './native'
import { phone } from './phone'

export const screenSize = { width: 390, height: 844 }

type NativeView = Component<Drawn['props']> & { _nativeTag?: number }
interface Fiber {
  tag: number
  memoizedProps: unknown
  child: Fiber | null
  sibling: Fiber | null
}
type Tell = (...frame: number[]) => void

/** Nothing is laid out here: a view has the size that its style names, or else a likely one. */
const getFrame = ({ props }: NativeView) => {
  const { width, height, flex, top, bottom } = flattenStyle(props.style)
  const fills = flex === 1 || (top === 0 && bottom === 0)
  return {
    x: 0,
    y: 0,
    width: typeof width === 'number' ? width : screenSize.width,
    height: typeof height === 'number' ? height : fills ? screenSize.height : 200,
  }
}

let lastTag = 0

const findNodeHandle = (view: NativeView | number | null) => {
  if (!view || typeof view === 'number') return view
  view._nativeTag ??= ++lastTag
  return view._nativeTag
}

const hostText = 6

/** All text in a view, as React holds it. */
const readView = (view: NativeView) => {
  const read = ({ tag, memoizedProps, child }: Fiber): string => {
    if (tag === hostText) return memoizedProps as string
    const parts: string[] = []
    for (let part = child; part; part = part.sibling) parts.push(read(part))
    return parts.join('')
  }
  return read(Reflect.get(view, '_reactInternals'))
}

/** What every native view can do. */
const viewMethods = {
  componentDidMount(this: NativeView) {
    describeView(this)
    if (!this.props.onLayout) return
    setImmediate(() => this.props.onLayout?.({ nativeEvent: { layout: getFrame(this) }, persist: () => {} }))
  },
  componentDidUpdate(this: NativeView, before: Drawn['props']) {
    describeView(this, before)
  },
  measure(this: NativeView, tell: Tell) {
    const { testID, left = 0, top = 0 } = phone.underFinger
    const corner = testID && testID === this.props.testID ? [left, top] : [0, 0]
    tell(...Object.values(getFrame(this)), ...corner)
  },
  measureInWindow(this: NativeView, tell: Tell) {
    tell(...Object.values(getFrame(this)))
  },
  measureLayout(this: NativeView, _around: unknown, tell: Tell) {
    tell(...Object.values(getFrame(this)))
  },
  setNativeProps: () => {},
  focus: () => phone.commands.push({ name: 'focus', values: [] }),
  blur: () => {},
}

const mountEvents = new Map<string, (props: Drawn['props']) => void>()

/** For a native view that reports something by itself once it is there. */
export const fakeView = (type: string, onMount: (props: Drawn['props']) => void) => {
  mountEvents.set(type, onMount)
}

const createView = (name: string) => {
  const { Component, createElement }: typeof import('react') = require('react')
  // Expo's views are registered under longer names.
  const type = name.replace('ViewManagerAdapter_', '')
  class View extends Component<Drawn['props']> {
    static displayName = type
    render() {
      return createElement(type, this.props)
    }
  }
  Object.assign(View.prototype, viewMethods, {
    componentDidMount(this: NativeView) {
      viewMethods.componentDidMount.call(this)
      if (mountEvents.has(type)) setImmediate(() => mountEvents.get(type)?.(this.props))
    },
  })
  return View
}

/** A list asks React Native whether a field has the focus. The fake ones keep that to themselves. */
export const tellFocus = () => {
  const { default: fields } = require('react-native/Libraries/Components/TextInput/TextInputState')
  const field = {}
  fields.registerInput(field)
  fields.focusInput(field)
}

export const fakeViews = () => {
  // The preset's mocks of these lack what Android has: numbers for views, the ripple, the page inside the control.
  for (const name of ['ScrollView/ScrollView', 'View/ViewNativeComponent', 'RefreshControl/RefreshControl'])
    jest.dontMock(`react-native/Libraries/Components/${name}`)
  Object.assign(require('@react-native/jest-preset/jest/MockNativeMethods').default, viewMethods)
  require('@react-native/jest-preset/jest/mockNativeComponent').default = createView
  jest.doMock('react-native/Libraries/ReactNative/RendererProxy', () => ({
    findNodeHandle,
    dispatchCommand: (_view: unknown, name: string, values: unknown[]) =>
      phone.commands.push({ name, values }),
    sendAccessibilityEvent: (view: NativeView) => phone.focused.push(readView(view)),
  }))

  fakeNativeModule('RNSModule', {})
  require('react-native-gesture-handler/jestSetup')
  jest.doMock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
  jest.doMock(
    'react-native-safe-area-context',
    () => require('react-native-safe-area-context/jest/mock').default,
  )
}
