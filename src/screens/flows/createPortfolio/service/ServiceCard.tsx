/*
 * Splits its props: the colour and the press go to the card, the remaining ones to Choice inside
 * it.
 */
import { ManageTypeCard } from '@/components'
import type { ChoiceProps } from '../Choice'
import { Choice } from '../Choice'

type ServiceCardProps = ChoiceProps & { color: string; onPress: () => void }

export const ServiceCard = ({ color, onPress, ...words }: ServiceCardProps) => {
  return (
    <ManageTypeCard color={color} onPress={onPress}>
      <Choice {...words} />
    </ManageTypeCard>
  )
}
