/*
 * Checks when a sheet passes calls on to the package, who gets "back", and what the header and
 * footer do. The package's modal is replaced by a stub that writes each `present` and `dismiss`
 * into `asked` and keeps its latest props in `sheets`. Nothing moves by itself: a test calls a
 * handle from `draw`, then plays the package's part with `opens`, `leaves`, `movesTo` and
 * `closes`. Leaving out such a report is how a test stands between two stages of a movement.
 */
import type { BottomSheetModalProps } from '@gorhom/bottom-sheet'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode, Ref } from 'react'
import { createRef, useImperativeHandle } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { testSwitches } from '@/device/testSwitches'
import { SheetMessage } from '../info/SheetMessage'
import type { BottomSheetProps } from './BottomSheet'
import { BottomSheet } from './BottomSheet'
import type { BottomSheetHandle } from './createSheetControl'
import { closeAllSheets } from './createSheetControl'

jest.useFakeTimers()

type PackageSheet = Omit<BottomSheetModalProps, 'ref'> & { ref?: Ref<BottomSheetHandle> }

/** The calls that the package's sheets have received, and their props, through which a test reports their movements. */
const asked: string[] = []
/**
 * Overwritten at each drawing, so a test reaches the callbacks of the latest one.
 */
const sheets: Record<string, PackageSheet> = {}

const mockModal = ({ ref, ...props }: PackageSheet) => {
  const name = String(props.name)
  sheets[name] = props
  useImperativeHandle(ref, () => ({
    present: () => asked.push(`present ${name}`),
    dismiss: () => asked.push(`dismiss ${name}`),
  }))
  // The stub draws the footer too, so that its layout can be reported.
  const Footer = props.footerComponent
  return (
    <>
      {props.children}
      {Footer && <Footer animatedFooterPosition={{} as never} />}
    </>
  )
}
jest.mock('@gorhom/bottom-sheet', () => ({
  ...jest.requireActual('@gorhom/bottom-sheet/mock'),
  // Looks up `mockModal` only when a sheet is drawn. Jest lifts this call above the constants, so
  // naming the stub directly would read it before it exists.
  BottomSheetModal: (props: PackageSheet) => mockModal(props),
  BottomSheetFooter: ({ children }: { children: ReactNode }) => children,
}))

/**
 * Index -1 is closed and 0 is open, so going from -1 to 0 is the start of opening.
 */
const opens = (name: string) => act(() => sheets[name]?.onAnimate?.(-1, 0, 0, 0))
const closes = (name: string) => act(() => sheets[name]?.onDismiss?.())

const draw = (...sheets: BottomSheetProps[]) => {
  const refs = sheets.map(() => createRef<BottomSheetHandle>())
  render(
    <View>
      {sheets.map((props, index) => (
        <BottomSheet key={props.name} ref={refs[index]} {...props}>
          <Text>{props.name}</Text>
        </BottomSheet>
      ))}
    </View>,
  )
  // The handles exist only after the drawing, which fills the refs.
  return refs.map((ref) => ref.current!)
}

beforeEach(() => {
  // Emptied in place, as the stubs hold on to this very array.
  asked.length = 0
})

test('"back" closes only the sheet opened last, also when its owner listens too', () => {
  const onChange = jest.fn()
  const [lower, upper] = draw({ name: 'lower' }, { name: 'upper', onChange })
  lower?.present()
  opens('lower')
  upper?.present()
  opens('upper')
  // The sheet listens to `onChange` for itself, and the owner's listener must still be called,
  // once.
  act(() => sheets.upper?.onChange?.(0, 0, 0))
  expect(onChange).toHaveBeenCalledTimes(1)

  act(() => testSwitches.pressBack())
  expect(asked).toEqual(['present lower', 'present upper', 'dismiss upper'])
  closes('upper')
  act(() => testSwitches.pressBack())
  expect(asked.at(-1)).toBe('dismiss lower')
})

test('a call that comes too early for the package waits for its turn', () => {
  const [sheet] = draw({ name: 'sheet' })
  // A sheet that was never presented has nothing to close, so this call is dropped and not kept
  // for later.
  sheet?.dismiss()
  expect(asked).toEqual([])
  sheet?.present()
  // Held back until the package reports that the sheet has begun to open.
  sheet?.dismiss()
  expect(asked).toEqual(['present sheet'])
  opens('sheet')
  expect(asked.at(-1)).toBe('dismiss sheet')
  // The sheet is still closing, so this waits for `closes`; the count stays at two until then.
  sheet?.present()
  expect(asked).toHaveLength(2)
  closes('sheet')
  expect(asked).toEqual(['present sheet', 'dismiss sheet', 'present sheet'])
})

const leaves = (name: string) => act(() => sheets[name]?.onAnimate?.(0, -1, 0, 0))
const movesTo = (name: string, index: number) =>
  act(() => {
    // The clock is fake, so some time has to be run by hand for those who follow the index to hear
    // of the change.
    sheets[name]?.animatedIndex?.set(index)
    jest.advanceTimersByTime(100)
  })

test.each<[string, (sheet: BottomSheetHandle) => void]>([
  ['dismissed', (sheet) => sheet.dismiss()],
  ['dragged away', () => leaves('sheet')],
])('a sheet that was %s and is asked for again takes "back" at once', (_, close) => {
  const [sheet] = draw({ name: 'sheet' })
  sheet!.present()
  opens('sheet')
  close(sheet!)
  // From here the sheet is on its way out and "back" belongs to others. Asking for it again gives
  // "back" to it before it moves, and the press is kept until `opens`, when it becomes a
  // dismissal.
  expect(testSwitches.pressBack()).toBe(false)
  sheet!.present()
  closes('sheet')
  expect(asked.at(-1)).toBe('present sheet')
  expect(testSwitches.pressBack()).toBe(true)
  opens('sheet')
  expect(asked.at(-1)).toBe('dismiss sheet')
})

test('a sheet that a finger catches on its way out takes "back" again', () => {
  const [sheet] = draw({ name: 'sheet' })
  sheet?.present()
  opens('sheet')
  movesTo('sheet', 0)
  leaves('sheet')
  // Halfway down and up again, with no call of `onAnimate` for the return: the index alone tells
  // that the sheet stands once more.
  movesTo('sheet', -0.5)
  movesTo('sheet', 0)
  expect(testSwitches.pressBack()).toBe(true)
  expect(asked).toEqual(['present sheet', 'dismiss sheet'])
})

test('a sheet whose movements were never told opens, stays closed, and leaves "back" alone', () => {
  const [sheet] = draw({ name: 'sheet' })
  sheet?.present()
  act(() => sheets.sheet?.onChange?.(0, 0, 0))
  closes('sheet')
  // A press that the sheet took by mistake would show twice: as true, and as a "dismiss" in
  // `asked`, which is compared after the press.
  expect([asked, testSwitches.pressBack()]).toEqual([['present sheet'], false])
  sheet?.present()
  screen.unmount()
  expect(testSwitches.pressBack()).toBe(false)
})

test('what stands in a sheet that closes takes no press, until it is open again', () => {
  const onPress = jest.fn()
  // The owner's `onRightPartClick` replaces the one that closes the sheet, so the first press
  // leaves it open.
  const [sheet] = draw({ name: 'sheet', headerProps: { hasCancel: true, onRightPartClick: onPress } })
  const press = () => fireEvent.press(screen.getByTestId('header-right-button'))
  const open = () => {
    sheet?.present()
    opens('sheet')
  }
  open()
  press()
  sheet?.dismiss()
  // The stub still draws the button, as the package does during the closing movement, but the
  // press must not count.
  press()
  expect(onPress).toHaveBeenCalledTimes(1)
  closes('sheet')
  open()
  press()
  expect(onPress).toHaveBeenCalledTimes(2)
})

test('a change of screen closes every open sheet and leaves the others alone', () => {
  const [first, second] = draw({ name: 'first' }, { name: 'second' }, { name: 'closed' })
  first?.present()
  opens('first')
  second?.present()
  opens('second')
  closeAllSheets()
  // The first two entries are the calls of `present`. The third sheet was never opened and must
  // not appear.
  expect(asked.slice(2)).toEqual(['dismiss first', 'dismiss second'])
})

// `rightPartText` alone shows nothing: it only changes the word that `hasCancel` brings in.
test.each([
  [undefined, null],
  [{ title: 'Country' }, null],
  [{ rightPartText: 'Close' }, null],
  [{ hasCancel: true }, 'Cancel'],
  [{ hasCancel: true, rightPartText: 'Close' }, 'Close'],
])('the header %j shows %j on the right, which closes the sheet', (headerProps, text) => {
  const [sheet] = draw({ name: 'sheet', headerProps })
  sheet?.present()
  opens('sheet')
  const button = screen.queryByTestId('header-right-button')
  expect(button?.props.accessibilityLabel ?? null).toBe(text)
  if (button) fireEvent.press(button)
  expect(asked).toEqual(text ? ['present sheet', 'dismiss sheet'] : ['present sheet'])
})

test('what a sheet says ends above its buttons, also where large letters make them higher', () => {
  const { UNSAFE_getByType: getByType } = render(
    <BottomSheet footer={<Text>Adjust portfolio weights</Text>}>
      <SheetMessage title="Holdings in your portfolio have changed">Please review your weights.</SheetMessage>
    </BottomSheet>,
  )
  const getRoom = () => StyleSheet.flatten(getByType(ScrollView).props.contentContainerStyle).paddingBottom
  expect(getRoom()).toBe(84)
  // The event is fired at the text and handled by the view around the footer. The height of 150
  // then reaches the message as room below it, where 84 would leave its end covered.
  fireEvent(screen.getByText('Adjust portfolio weights'), 'layout', {
    nativeEvent: { layout: { height: 150 } },
  })
  expect(getRoom()).toBeGreaterThanOrEqual(150)
})
