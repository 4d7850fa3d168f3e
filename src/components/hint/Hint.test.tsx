/*
 * Takes one tip through its life: asked for before its item is drawn, closed by a press, asked for
 * again and closed by the back button.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { testSwitches } from '@/device/testSwitches'
import { TourService } from '@/services'
import { Hint } from './Hint'

const onPress = jest.fn()

const draw = () =>
  render(
    <Hint id="add-GIA-cash" text="Add cash here" onPress={onPress}>
      <Text>Cash</Text>
    </Hint>,
  )

test('a tip opens when it is asked for, also before its item is there, and ends once', () => {
  TourService.showTip('add-GIA-cash')
  draw()
  fireEvent.press(screen.getByLabelText('Close'))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.queryByLabelText('Close')).toBeNull()

  // The item is mounted now, so the request changes a drawn component and needs `act`.
  act(() => TourService.showTip('add-GIA-cash'))
  act(() => testSwitches.pressBack())
  expect(onPress).toHaveBeenCalledTimes(2)

  // Neither a press on the item nor a request for another id may open the tip.
  fireEvent.press(screen.getByText('Cash'))
  act(() => TourService.showTip('open-ISA-declaration'))
  expect(screen.queryByLabelText('Close')).toBeNull()
})
