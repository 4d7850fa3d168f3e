/*
 * Shows the name and description of an outline and offers to edit them. The edit icon stands
 * beside the name in any case, while a card that invites the client to add a description takes the
 * place of an empty one. Both presses call the same onEdit.
 */
import { StyleSheet, View } from 'react-native'
import { Metrics, Typography, useTheme } from '@/theme'
import { Card, Heading, Icon, Touchable } from '@/ui'

interface DescriptionProps {
  name: string
  description: string
  onEdit: () => void
}

const { grid, margin } = Metrics

/**
 * The name takes the width that the icon leaves, so a long one wraps instead of pushing the icon
 * out.
 */
const styles = StyleSheet.create({
  texts: { gap: grid * 3 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: grid * 3 },
  name: { flex: 1 },
  add: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, padding: margin },
})

/** What the client calls the outline, and says about it. */
export const Description = ({ name, description, onEdit }: DescriptionProps) => {
  const { primary, contentOnBackgroundPrimary } = useTheme().theme.colors
  // The hitSlop of 10 on each side lets the 24 point edit icon be hit over about 44 points.
  return (
    <View style={styles.texts}>
      <View style={styles.heading}>
        <Heading size={32} style={styles.name}>
          {name}
        </Heading>
        <Touchable accessibilityLabel="Edit name and description" hitSlop={10} onPress={onEdit}>
          <Icon size={24} source="edit" tintColor={primary} />
        </Touchable>
      </View>
      {description ? (
        <Typography>{description}</Typography>
      ) : (
        <Card contentStyle={styles.add} onPress={onEdit}>
          <Icon size={24} source="plus" tintColor={primary} />
          <Typography style={{ color: contentOnBackgroundPrimary }}>Add description</Typography>
        </Card>
      )}
    </View>
  )
}
