import { ManageTypeCard } from '@/components'
import { useSinglePress } from '@/ui'
import type { ChoiceProps } from '../Choice'
import { Choice } from '../Choice'

type ServiceCardProps = ChoiceProps & { color: string; onPress: () => void }

export const ServiceCard = ({ color, onPress, ...words }: ServiceCardProps) => {
  const press = useSinglePress(onPress)
  return (
    <ManageTypeCard color={color} onPress={press}>
      <Choice {...words} />
    </ManageTypeCard>
  )
}
