/*
 * Shows both ends of the move, the amount and the notices that hold for it. Only the counterpart's
 * card can be pressed: "From" when cash comes in, "To" when it goes out.
 */
import { useTheme } from '@/theme'
import { Notice } from '@/ui'
import { AmountField } from './AmountField'
import { PortfolioCard } from './PortfolioCard'
import type { MovingCash } from './useMoveCash'

export const MoveCashForm = ({
  move,
  isMoveCashIn,
  isIO,
  control,
  notices,
  chooseCounterpart,
}: MovingCash) => {
  // Marks warnings only. For the other notices undefined leaves the colour to Notice.
  const { statusError } = useTheme().theme.colors
  const { from, to } = move
  return (
    <>
      {from && (
        <PortfolioCard label="From" portfolio={from} onPress={isMoveCashIn ? chooseCounterpart : undefined} />
      )}
      {to && (
        <PortfolioCard label="To" portfolio={to} onPress={isMoveCashIn ? undefined : chooseCounterpart} />
      )}
      <AmountField control={control} move={move} editable={!isIO} />
      {notices.map(({ text, isWarning }) => (
        <Notice key={text} icon="info" iconColor={isWarning ? statusError : undefined} text={text} />
      ))}
    </>
  )
}
