/*
 * Draws the address step as a list of periods, the current address first and the earlier ones
 * below. The hook holds the list and decides what "Continue" does; an editor sends its changes
 * back with its index, so that they reach the right entry.
 */
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { AddressEditor, InputMode } from '@/components'
import { Metrics, Typography } from '@/theme'
import { HorizontalDelimiter } from '@/ui'
import { StepPage } from '../StepPage'
import type { StepProps } from '../StepProps'
import { useAddress } from './useAddress'

type AddressPeriodProps = ComponentProps<typeof AddressEditor> & { index: number; isLast: boolean }

const { grid } = Metrics

const styles = StyleSheet.create({ period: { gap: grid * 6, marginBottom: grid * 6 } })

/**
 * The first entry must be in the UK and needs a time, as does the last. One in between may go
 * without, because a period of 0 months is left out when the history is sent.
 */
const AddressPeriod = ({ index, isLast, ...editor }: AddressPeriodProps) => (
  <View style={styles.period} testID={`address-period-${index}`}>
    <AddressEditor {...editor} requireUKAddress={index === 0} requireTime={index === 0 || isLast} />
    {!isLast && <HorizontalDelimiter />}
    {!isLast && index === 0 && (
      <Typography size={14} align="center" testID="period-requirement">
        Please provide previous addresses to cover the last 3 years:
      </Typography>
    )}
  </View>
)

/**
 * Search is offered for all entries while all the addresses are in the UK. As soon as one isn't,
 * only the first entry keeps it and the others are filled in by hand.
 */
export const Address = (props: StepProps) => {
  const { addresses, setAddressAt, hasOnlyUKAddresses, isValid, isIO, handleContinue, scrollRef } =
    useAddress(props)
  return (
    <StepPage
      title="Residential address"
      scrollRef={scrollRef}
      canContinue={isValid}
      isBusy={isIO}
      onContinue={handleContinue}
    >
      {addresses.map((address, index) => (
        <AddressPeriod
          // biome-ignore lint/suspicious/noArrayIndexKey: entries come and go at the end only
          key={index}
          index={index}
          isLast={index === addresses.length - 1}
          address={address}
          mode={index === 0 || hasOnlyUKAddresses ? InputMode.Search : InputMode.Manual}
          onAddressUpdate={(update) => setAddressAt(update, index)}
        />
      ))}
    </StepPage>
  )
}
