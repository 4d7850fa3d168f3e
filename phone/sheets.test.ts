/*
 * Checks that a bottom sheet really goes, first while its owner is busy drawing and then when a
 * link leads elsewhere. For the first case `load` gives `launch` a small page to draw in place of
 * the app. That page dismisses its sheet and soon afterwards blocks the thread, so that closing
 * and drawing overlap.
 */
import type { BottomSheetHandle } from '@/sheets'
import { launch, openLink, press, pressInOptions, see, seeNo, signIn } from './steps'

/** Longer than a sheet takes to go, in milliseconds. */
const busyTime = 700

/** A page whose sheet is put away by a drawing that takes long. */
const load = () => {
  const { createElement: h, useLayoutEffect, useRef, useState }: typeof import('react') = require('react')
  const { BottomSheetModalProvider } = require('@gorhom/bottom-sheet')
  const { RootView } = require('@/app/RootView')
  const { BottomSheet }: typeof import('@/sheets') = require('@/sheets')
  const { Touchable }: typeof import('@/ui') = require('@/ui')

  // biome-ignore lint/correctness/noComponentHookFactories: each launch has its own React, and calls this once
  const Page = () => {
    const sheet = useRef<BottomSheetHandle>(null)
    const [choices, setChoices] = useState(0)
    useLayoutEffect(() => {
      // Holds the thread, so no timer runs meanwhile. `choices` is 0 at first, which lets the
      // first drawing pass without a wait.
      const end = Date.now() + busyTime
      while (choices && Date.now() < end);
    }, [choices])
    const choose = () => {
      sheet.current?.dismiss()
      // Dismissing has 50 ms to get under way before the long drawing starts.
      setTimeout(() => setChoices(choices + 1), 50)
    }
    return [
      h(Touchable, { key: 'open', testID: 'open', onPress: () => sheet.current?.present() }),
      h(BottomSheet, { key: 'sheet', ref: sheet }, h(Touchable, { testID: 'choose', onPress: choose })),
    ]
  }
  return () => h(RootView, null, h(BottomSheetModalProvider, null, h(Page)))
}

test('a sheet that goes while a busy phone draws its owner is gone, and opens again', async () => {
  await launch({ load })
  // A sheet that was left half closed would show in the next round, when it has to open again.
  for (let round = 0; round < 3; round += 1) {
    await press('open')
    await see('choose')
    await press('choose')
    await seeNo('choose')
  }
})

test('a link to another portfolio takes the sheet of the last one away', async () => {
  await signIn()
  await press('portfolio-14')
  await pressInOptions(/^Set up a Savings Plan/)
  await see(/you’re enabling AutoInvest for this portfolio/)
  openLink('brimvale://dashboard/portfolio/15/')
  await seeNo('sheet-grip')
  await see('Rainy day')
})
