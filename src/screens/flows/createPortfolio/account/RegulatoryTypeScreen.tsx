/*
 * Offers the accounts that a new portfolio can have and hands the choice to `useRegulatoryType`.
 * The ISA and pension cards appear only when the client's rights allow them, while the general
 * account is always offered. Choosing the pension may first open the sheet at the bottom, whose
 * Continue then takes the same path as a direct choice.
 */
import { StyleSheet } from 'react-native'
import { Header, PensionFeesHelp } from '@/components'
import { useClientRights, useFeatureToggle } from '@/hooks'
import type { ScreenProps } from '@/services'
import { SIPPSheet, useBrimvaleLinks } from '@/sheets'
import { Metrics } from '@/theme'
import { Badge, Content, Layout, TextButton } from '@/ui'
import { AccountCard } from './AccountCard'
import { useRegulatoryType } from './useRegulatoryType'

const { margin } = Metrics

const styles = StyleSheet.create({ page: { padding: margin, gap: margin }, badge: { alignSelf: 'center' } })

/**
 * The first matching case wins: without an ISA the client reads about the unused allowance,
 * whatever the toggle says; with one, the toggle picks between the flexible text and the text
 * about the subscription limit. So `(false, true)` still gives the allowance text, and `(true,
 * false)` the limit text.
 */
const describeISA = (hasISAPortfolios: boolean, isFlexible: boolean) => {
  if (!hasISAPortfolios)
    return 'You are not using any of your tax-free allowance until you add cash. So you can Continue without commitment!'
  return isFlexible
    ? 'Brimvale lets you use multiple ISA portfolios in the same tax year. With flexible ISAs, you can withdraw and replace funds without affecting your overall allowance, too.'
    : 'Brimvale lets you have multiple ISA portfolios in the same tax year, subject to your overall subscription limit.'
}

/** The tax wrapper of a new portfolio. */
export const RegulatoryTypeScreen = ({ route }: ScreenProps<'RegulatoryTypeScreen'>) => {
  // The route may come without parameters. `portfolioId` is then undefined, and Cancel leaves
  // without asking about unsaved changes.
  const { sippSheetRef, hasISAPortfolios, handleCancel, handleSelectRegulatoryType, signSIPPDeclaration } =
    useRegulatoryType(route.params?.portfolioId)
  const { isAllowedISA, isAllowedSIPP } = useClientRights()
  // Affects only the wording of the ISA card, not which accounts are offered.
  const isFlexible = useFeatureToggle('flexible-isa')
  const { handlePressOnHelpLink } = useBrimvaleLinks()
  return (
    <Layout safeBottom>
      <Header
        title="Select an account"
        hasBackButton
        rightPartText="Cancel"
        onRightPartClick={handleCancel}
      />
      <Content scrollable style={styles.page}>
        {isAllowedISA && (
          <AccountCard
            title="ISA"
            description={describeISA(hasISAPortfolios, isFlexible)}
            onPress={() => handleSelectRegulatoryType('ISA')}
          >
            <Badge text="Tax-free" style={styles.badge} />
          </AccountCard>
        )}
        {isAllowedSIPP && (
          <AccountCard
            title="Personal Pension"
            description="Open a Self Invested Personal Pension. Grow your retirement savings tax-efficiently with an Brimvale SIPP. Minimums apply."
            help={<PensionFeesHelp iconSize={24} />}
            onPress={() => handleSelectRegulatoryType('SIPP')}
          />
        )}
        <AccountCard
          title="General account"
          description="Investing with our flexible General Account offers you a range of benefits and opportunities to grow your wealth."
          onPress={() => handleSelectRegulatoryType('GIA')}
        />
        <TextButton title="Need help deciding?" onPress={handlePressOnHelpLink} />
      </Content>
      <SIPPSheet ref={sippSheetRef} onContinue={signSIPPDeclaration} />
    </Layout>
  )
}
