import { BottomSheetScrollView } from '@gorhom/bottom-sheet'
import type { ReactNode, Ref } from 'react'
import { useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { FilterValue } from '@/hooks'
import { Metrics } from '@/theme'
import type { ListItemProps } from '../../components/listItem/ListItem'
import { Button } from '../../ui/Button'
import { Footer } from '../../ui/Footer'
import { BottomSheet } from '../bottomSheet/BottomSheet'
import type { BottomSheetHandle } from '../bottomSheet/createSheetControl'
import { useBottomSheetFooter } from '../bottomSheet/useBottomSheetFooter'
import { useSheetRef } from '../bottomSheet/useSheetRef'
import { OptionRow } from './OptionRow'

export type FilterOption<Value extends FilterValue> = Omit<ListItemProps, 'onPress' | 'rightPart'> & {
  value: Value
  /** Tells whether the option shows as chosen. By default, it does when the selection holds its value. */
  compare?: (selection: Value[], value: Value) => boolean
  /** Runs in place of choosing it. */
  onPress?: () => void
}

interface FilterSheetProps<Value extends FilterValue> {
  ref?: Ref<BottomSheetHandle>
  title?: string
  options?: FilterOption<Value>[]
  selectedValues?: Value[]
  /** "radio" reports a press at once, "checkbox" collects them until "Apply". */
  type?: 'radio' | 'checkbox'
  /** As high as its rows, in place of the whole screen. */
  isAutoHeight?: boolean
  HeaderComponent?: ReactNode
  children?: ReactNode
  onSelect: (selection: Value[]) => void
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  content: { paddingTop: grid * 5 },
  header: { marginHorizontal: margin, marginBottom: grid * 3 },
  apply: { marginHorizontal: margin, marginTop: margin },
})

/** The ticks that haven't been applied. They give way when the owner's selection changes in content. */
const useWorkingSelection = <Value,>(selectedValues: Value[]) => {
  const [ticks, setTicks] = useState<Value[]>()
  const given = JSON.stringify(selectedValues)
  const [taken, setTaken] = useState(given)
  if (given !== taken) {
    setTaken(given)
    setTicks(undefined)
  }

  // On a busy phone "Apply" can be pressed before the last ticks are drawn, so they are kept here as well.
  const pressed = useRef<Value[]>(undefined)
  useLayoutEffect(() => {
    pressed.current = undefined
  }, [given])
  const getLatest = () => pressed.current ?? selectedValues
  const keep = (values?: Value[]) => {
    pressed.current = values
    setTicks(values)
  }

  const toggle = (value: Value) => {
    const values = getLatest()
    keep(values.includes(value) ? values.filter((other) => other !== value) : [...values, value])
  }
  return { selection: ticks ?? selectedValues, getLatest, toggle, discard: () => keep(undefined) }
}

/** Picks one or several values from a list. Its owner keeps the selection. */
export const FilterSheet = <Value extends FilterValue>({
  ref,
  title,
  options = [],
  selectedValues = [],
  type = 'radio',
  isAutoHeight = false,
  HeaderComponent,
  children,
  onSelect,
}: FilterSheetProps<Value>) => {
  const sheetRef = useSheetRef(ref)
  const { footerBottomInset, contentMarginBottom } = useBottomSheetFooter()
  const { selection, getLatest, toggle, discard } = useWorkingSelection(selectedValues)
  const isMultiple = type === 'checkbox'
  const hasFooter = isMultiple && !isAutoHeight

  const close = () => sheetRef.current?.dismiss()
  const report = (values: Value[]) => {
    onSelect(values)
    close()
  }
  const handlePress = (value: Value, ownAction?: () => void) => {
    if (!ownAction) return isMultiple ? toggle(value) : report([value])
    ownAction()
    close()
  }

  const apply = <Button title="Apply" block onPress={() => report(getLatest())} />
  const content = (
    <View style={[styles.content, { paddingBottom: hasFooter ? contentMarginBottom : footerBottomInset }]}>
      {HeaderComponent && <View style={styles.header}>{HeaderComponent}</View>}
      {options.map(({ value, compare, onPress, ...row }, position) => (
        <OptionRow
          // biome-ignore lint/suspicious/noArrayIndexKey: two options may share a value
          key={`${value}-${position}`}
          {...row}
          type={type}
          checked={compare ? compare(selection, value) : selection.includes(value)}
          onPress={() => handlePress(value, onPress)}
        />
      ))}
      {children}
      {isMultiple && isAutoHeight && <View style={styles.apply}>{apply}</View>}
    </View>
  )
  return (
    <BottomSheet
      ref={sheetRef}
      height={isAutoHeight ? 'CONTENT_HEIGHT' : '100%'}
      headerProps={{
        title,
        hasCancel: true,
        rightPartText: 'Close',
        leftPartText: isMultiple ? 'Reset' : undefined,
        onLeftPartClick: () => report([]),
      }}
      footer={hasFooter && <Footer type="block">{apply}</Footer>}
      onDismiss={discard}
    >
      {isAutoHeight ? content : <BottomSheetScrollView>{content}</BottomSheetScrollView>}
    </BottomSheet>
  )
}
