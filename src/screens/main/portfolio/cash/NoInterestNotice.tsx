/*
 * Tells the client that uninvested cash earns no interest, with a help icon that opens the longer
 * explanation. The short text and the icon share a row, and the explanation is handed to Help as a
 * function that builds it.
 */
import { StyleSheet, View } from 'react-native'
import { Help } from '@/components'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics, Typography } from '@/theme'
import { TextLink } from '@/ui'

const { margin } = Metrics

/**
 * The text takes the width that the icon leaves, so a long sentence wraps beside the icon instead
 * of pushing it out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: margin },
  text: { flex: 1 },
  paragraphs: { gap: margin },
})

/**
 * A component of its own, so that the links hook runs when the help content is rendered and not
 * with the notice itself.
 */
const Explanation = () => {
  const { handlePressOnWhyFree } = useBrimvaleLinks()
  return (
    <View style={styles.paragraphs}>
      <Typography size={14}>
        Brimvale offers a commission and fee‑free service by generating interest on uninvested cash held on
        the platform. However, any uninvested cash you hold with us won’t earn you anything.
      </Typography>
      <Typography size={14}>
        To make the most of your money, you can use the Move cash out button to transfer it into an existing
        Brimvale portfolio and enable AutoInvest to invest it automatically. Alternatively, you can transfer
        the cash to an interest-bearing account outside Brimvale.
      </Typography>
      <Typography size={14}>
        You can find <TextLink onPress={handlePressOnWhyFree}>a full breakdown</TextLink> of how we provide a
        free service.
      </Typography>
    </View>
  )
}

export const NoInterestNotice = () => (
  <View style={styles.row}>
    <Typography size={14} style={styles.text}>
      Please note Brimvale does not pay interest on the uninvested cash held within this account
    </Typography>
    <Help iconSize={24} title="Uninvested Cash Information" content={() => <Explanation />} />
  </View>
)
