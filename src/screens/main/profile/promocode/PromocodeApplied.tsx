/*
 * Shows and announces that a promo code was accepted: an icon, a fixed title, and the caller's
 * sentence with a link to the terms after it.
 */
import { StyleSheet, View } from 'react-native'
import { useAnnouncement } from '@/device'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { Heading, Icon, TextLink } from '@/ui'

const styles = StyleSheet.create({ message: { alignItems: 'center', gap: Metrics.margin } })

const title = 'Congratulations!'

/** What a promo code has brought. */
export const PromocodeApplied = ({ text }: { text: string }) => {
  const { handlePressOnTermsVariableBonus } = useBrimvaleLinks()
  // Built from the same title and text that are drawn below, so what is announced and what is seen
  // change together.
  useAnnouncement(`${title} ${text}`)
  return (
    <View role="status" style={styles.message}>
      <Icon size={64} source="success" />
      <Heading size={32} align="center">
        {title}
      </Heading>
      <Typography size={14} align="center">
        {text} <TextLink onPress={handlePressOnTermsVariableBonus}>Ts&Cs apply</TextLink>.
      </Typography>
    </View>
  )
}
