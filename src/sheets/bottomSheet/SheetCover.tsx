import type { ComponentType, PropsWithChildren } from 'react'
import { useSyncExternalStore } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { CoverableView } from '../../components/modal/CoverableView'
import { sheetStack } from './sheetStack'

// A sheet is drawn beside what it covers, so a phone's screen reader would go on reading that, and come to the sheet
// last. In a browser the sheet is a dialog, and `FocusTrap` keeps the keyboard in it.

const styles = StyleSheet.create({ layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' } })

/** Holds the app's page, which lies under all sheets. */
export const PageUnderSheets = ({ children }: PropsWithChildren) => {
  const isFree = useSyncExternalStore(sheetStack.subscribe, sheetStack.isEmpty)
  return <CoverableView isCovered={Platform.OS !== 'web' && !isFree}>{children}</CoverableView>
}

/** What holds all that belongs to one sheet, which may come to lie under another. */
export const createSheetLayer = (sheet: object): ComponentType<PropsWithChildren> | undefined =>
  Platform.OS === 'web'
    ? undefined
    : ({ children }) => {
        const isCovered = useSyncExternalStore(sheetStack.subscribe, () => sheetStack.isUnderAnother(sheet))
        return (
          <CoverableView isCovered={isCovered} style={styles.layer}>
            {children}
          </CoverableView>
        )
      }
