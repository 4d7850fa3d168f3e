import { act, render, screen } from '@testing-library/react-native'
import type { Ref } from 'react'
import { createRef, useImperativeHandle } from 'react'
import { Text } from 'react-native'
import type { BottomSheetHandle } from './createSheetControl'
import { SheetOnDemand } from './SheetOnDemand'

const Sheet = ({ ref, asked }: { ref: Ref<BottomSheetHandle>; asked: string[] }) => {
  useImperativeHandle(ref, () => ({
    present: () => asked.push('present'),
    dismiss: () => asked.push('dismiss'),
  }))
  return <Text>Drawn</Text>
}

type Call = keyof BottomSheetHandle

test.each<[string, Call[][], Call[]]>([
  ['not asked for', [], []],
  ['only dismissed', [['dismiss']], []],
  ['asked for twice at once', [['present', 'present']], ['present']],
  ['dismissed before it is drawn', [['present', 'dismiss']], []],
  ['asked for again after that', [['present', 'dismiss'], ['present']], ['present']],
  ['opened, closed and opened', [['present'], ['dismiss'], ['present']], ['present', 'dismiss', 'present']],
])('a sheet that is %s is drawn only if it opens, and hears what it must', (_, steps, heard) => {
  const ref = createRef<BottomSheetHandle>()
  const asked: string[] = []
  render(<SheetOnDemand ref={ref} sheet={Sheet} asked={asked} />)
  for (const calls of steps)
    act(() => {
      // The calls of one step run before React draws again. So "present" and "dismiss" together
      // cancel out and nothing is mounted, while two calls of "present" are heard as one.
      for (const call of calls) ref.current?.[call]()
    })
  expect(asked).toEqual(heard)
  // A sheet that has opened once stays mounted after "dismiss", so one text is found whenever
  // anything was heard.
  expect(screen.queryAllByText('Drawn')).toHaveLength(heard.length ? 1 : 0)
})
