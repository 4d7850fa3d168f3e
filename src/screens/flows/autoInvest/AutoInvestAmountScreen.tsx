/*
 * Lets the client set the cash buffer that AutoInvest leaves untouched. The hook gets the route's
 * parameters and supplies the form's control and the save action, while the screen binds the
 * amount field to that control. During a save isIO locks both the field and the button, so the
 * amount can't change under a running request.
 */
import { Header } from '@/components'
import { MoneyInputField, useTextField } from '@/fields'
import type { ScreenProps } from '@/services'
import { Typography } from '@/theme'
import { Button, Content, Footer, Heading, Layout } from '@/ui'
import { styles } from './styles'
import { useAutoInvestAmount } from './useAutoInvestAmount'

/**
 * Kept outside the component, so the field gets the same object on every render.
 */
const rules = { required: 'Amount can’t be empty' }

export const AutoInvestAmountScreen = ({ route }: ScreenProps<'AutoInvestAmountScreen'>) => {
  const { isIO, control, handleSave } = useAutoInvestAmount(route.params)
  const field = useTextField({ name: 'amount', control, rules })
  return (
    <Layout keyboard customHeader>
      <Header title="AutoInvest" hasBackButton />
      <Content scrollable keyboard style={styles.form}>
        <Heading align="center">Set your cash buffer</Heading>
        <Typography size={14} align="center">
          Only the cash above your buffer is invested. For example, with a £25 buffer and £100 of total cash,
          AutoInvest will invest £75.
        </Typography>
        <MoneyInputField {...field} accessibilityLabel="Cash buffer" size="big" editable={!isIO} />
      </Content>
      <Footer type="paper">
        <Button title="Save" block loading={isIO} disabled={isIO} onPress={handleSave} />
      </Footer>
    </Layout>
  )
}
