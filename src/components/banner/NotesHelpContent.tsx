/*
 * Lists terms one under another, each with a heading, an optional icon and an explanation.
 * Children follow after the list, outside its spacing.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PicturePath } from '@/theme'
import { Metrics, Typography } from '@/theme'
import { Heading } from '../../ui/Heading'
import { Picture } from '../../ui/Picture'

interface Note {
  /**
   * Serves as the React key too, so names must differ within one list.
   */
  name: string
  icon?: PicturePath
  /**
   * Drawn inside a Typography, so it has to be something that may sit within text.
   */
  description: ReactNode
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  notes: { gap: grid * 12 },
  name: { flexDirection: 'row', alignItems: 'center', gap: grid * 2, marginBottom: margin },
  icon: { width: 32, height: 32 },
})

/** The body of a help sheet that explains some terms. */
export const NotesHelpContent = ({ items, children }: { items: Note[]; children?: ReactNode }) => (
  <>
    <View style={styles.notes}>
      {items.map(({ name, icon, description }) => (
        <View key={name}>
          <View style={styles.name}>
            <Heading>{name}</Heading>
            {icon && <Picture source={icon} contentFit="contain" style={styles.icon} />}
          </View>
          <Typography>{description}</Typography>
        </View>
      ))}
    </View>
    {children}
  </>
)
