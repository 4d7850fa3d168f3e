/*
 * Shows up to two invitations, ISA before pension, together with the sheets for them.
 * useInvitations decides what is offered, creates the sheet refs that are attached here, and
 * supplies the presses.
 */
import { PensionFeesHelp } from '@/components'
import { ISASheet, SIPPSheet } from '@/sheets'
import { Invitation } from './Invitation'
import { useInvitations } from './useInvitations'

/** The accounts that the client may open and doesn't have yet. */
export const Invitations = () => {
  const {
    isISAOffered,
    isSIPPOffered,
    isaSheetRef,
    sippSheetRef,
    handleISADeclaration,
    handleSIPPDeclaration,
  } = useInvitations()
  // The sheets stand outside the conditions, so a sheet isn't unmounted along with its invitation
  // when the offer ends.
  return (
    <>
      {isISAOffered && (
        <Invitation
          type="ISA"
          title="Open an ISA"
          note="You are not using any of your tax-free allowance until you add cash."
          onPress={handleISADeclaration}
        />
      )}
      {isSIPPOffered && (
        <Invitation
          type="SIPP"
          title="Open a Self Invested Personal Pension"
          note="Grow your retirement savings tax-efficiently with an Brimvale SIPP. Minimums apply."
          help={<PensionFeesHelp />}
          onPress={handleSIPPDeclaration}
        />
      )}
      <SIPPSheet ref={sippSheetRef} />
      <ISASheet ref={isaSheetRef} />
    </>
  )
}
