/*
 * Tries three components that change while they are used: a balance that steps through sample
 * amounts, a hint shown through TourService, and a digit keyboard whose presses edit a string. The
 * hint's id and the id given to showTip must be the same for the button to reach it.
 */
import { useState } from 'react'
import { AnimatedBalance, DigitKeyboard, Hint } from '@/components'
import { TourService } from '@/services'
import { Typography } from '@/theme'
import { Button } from '@/ui'
import { Group } from './Group'
import { Row } from './Row'

/**
 * The samples cover a loss of one digit before the point, a negative amount below one pound and a
 * plain zero. The button wraps around: from index 3, (3 + 1) % 4 leads back to 0.
 */
const balances = ['1234.56', '998.99', '-0.5', '0']

export const FigureStates = () => {
  const [index, setIndex] = useState(0)
  // Digits are added at the end and backspace cuts the last one; on an empty string slice gives an
  // empty string again. The biometric key clears the line.
  const [digits, setDigits] = useState('')
  return (
    <>
      <Group title="AnimatedBalance">
        <AnimatedBalance balance={balances[index]} />
        <Row>
          <Button
            title="Next balance"
            type="outline"
            size="small"
            onPress={() => setIndex((index + 1) % balances.length)}
          />
        </Row>
      </Group>
      <Group title="Hint">
        <Row>
          <Hint id="tip" text="You can start by creating a portfolio">
            <Typography>An item of the tour</Typography>
          </Hint>
        </Row>
        <Row>
          <Button
            title="Show the tip"
            type="outline"
            size="small"
            onPress={() => TourService.showTip('tip')}
          />
        </Row>
      </Group>
      <Group title="DigitKeyboard">
        <Typography align="center" testID="digits">
          {digits}
        </Typography>
        <DigitKeyboard
          biometricType="FACE"
          onDigitPress={(digit) => setDigits(digits + digit)}
          onBackspacePress={() => setDigits(digits.slice(0, -1))}
          onBiometricPress={() => setDigits('')}
        />
      </Group>
    </>
  )
}
