import { StyleSheet, View } from 'react-native'
import type { Question } from '@/api'
import { Help } from '@/components'
import { Metrics, useTheme } from '@/theme'
import { Heading } from '@/ui'

type QuestionTitleProps = Pick<Question, 'title'> & Partial<Pick<Question, 'description'>>

const { grid } = Metrics

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', marginVertical: grid * 3 },
  title: { flexShrink: 1 },
})

export const QuestionTitleContainer = ({ title, description }: QuestionTitleProps) => {
  const { colors } = useTheme().theme
  return (
    <View style={styles.row}>
      <Heading size={20} align="center" style={styles.title}>
        {title}
      </Heading>
      {description?.text ? (
        <Help
          iconName="question"
          iconSize={24}
          iconColor={colors.contentOnBackgroundMuted}
          title={description.title ?? ''}
          content={description.text}
        />
      ) : null}
    </View>
  )
}
