/*
 * Asks whether the visitor invests as an individual or as a business, with one card for each
 * answer and a link to help. What a press does is decided in the hook; the screen lays out the
 * texts and passes the handlers on.
 */
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import { useBrimvaleLinks } from '@/sheets'
import { Metrics } from '@/theme'
import { Button, Content, Heading, Layout } from '@/ui'
import { ClientTypeCard } from './ClientTypeCard'
import { useClientTypeScreen } from './useClientTypeScreen'

const { grid, margin, isSmallDevice } = Metrics

const styles = StyleSheet.create({
  page: { paddingHorizontal: margin, paddingBottom: margin, gap: margin },
  top: { gap: grid },
})

export const ClientTypeScreen = () => {
  const { handleIndividual, handleBusiness } = useClientTypeScreen()
  const { handlePressOnHelpLink } = useBrimvaleLinks()
  // The question appears once on any device. A small one has it on one line in the header and no
  // heading; a larger one has an empty header title and the two-line heading above the help
  // button.
  return (
    <Layout safeBottom>
      <Header title={isSmallDevice ? 'Invest as an individual or as a business' : ''} hasBackButton />
      <Content scrollable style={styles.page}>
        <View style={styles.top}>
          {!isSmallDevice && <Heading align="center">{'Invest as an individual\nor as a business'}</Heading>}
          <Button
            title="Need help deciding?"
            type="text"
            size="small"
            block
            onPress={handlePressOnHelpLink}
          />
        </View>
        <ClientTypeCard
          title="Individual"
          description="Invest with an ISA, a Personal Pension or a General Account"
          icon="personal"
          onPress={handleIndividual}
        />
        <ClientTypeCard
          title="Business"
          description="Business registration is available on our web platform only. Please visit our website to continue."
          icon="business"
          buttonTitle="Continue on web"
          onPress={handleBusiness}
        />
      </Content>
    </Layout>
  )
}
