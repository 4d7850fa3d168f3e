import { StyleSheet } from 'react-native'
import { useFlowReport } from '@/hooks'
import type { RestrictionType, ScreenProps } from '@/services'
import { goBack } from '@/services'
import { Metrics, Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout, TextLink } from '@/ui'
import { getRestriction } from './restrictions'
import { TradingSuspendedWarning } from './TradingSuspendedWarning'

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: margin, gap: grid * 5 },
})

const Explanation = ({ type }: { type: RestrictionType }) => {
  const report = useFlowReport('RestrictionScreen')
  const { title, text, link } = getRestriction(type)
  return (
    <>
      {title && <Heading align="center">{title}</Heading>}
      <Typography size={14} align="center">
        {`${text} `}
        <TextLink onPress={() => report(link.event)}>{link.title}</TextLink>
      </Typography>
    </>
  )
}

/** Why an order, a rebalance or a change of the portfolio has to wait. */
export const RestrictionScreen = ({ route }: ScreenProps<'RestrictionScreen'>) => {
  const { type } = route.params
  return (
    <Layout>
      <Content scrollable style={styles.page}>
        {type === 'NO_TRADING' ? <TradingSuspendedWarning /> : <Explanation type={type} />}
      </Content>
      <Footer type="paper">
        <Button title="Close" block onPress={goBack} />
      </Footer>
    </Layout>
  )
}
