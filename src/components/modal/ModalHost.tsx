import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import type { ReactNode } from 'react'
import { createContext, Fragment, useState, useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { FocusTrap } from '@/device'
import { CoverableView } from './CoverableView'
import type { Layers } from './createLayers'
import { createLayers } from './createLayers'

export const ModalContext = createContext<Layers | undefined>(undefined)

const styles = StyleSheet.create({ whole: { flex: 1 } })

/**
 * Draws the full-screen modals of everything inside over it. The phone's own modals would also cover the
 * app lock.
 */
export const ModalHost = ({ children }: { children: ReactNode }) => {
  const [layers] = useState(createLayers)
  const open = useSyncExternalStore(layers.subscribe, layers.getAll)
  return (
    <ModalContext value={layers}>
      <View style={styles.whole}>
        <CoverableView isCovered={open.length > 0}>{children}</CoverableView>
        {open.length > 0 && (
          // What a modal holds may have sheets too, such as a copied header. Without a provider of their own they would
          // open with the app's other sheets, under the modal.
          <BottomSheetModalProvider>
            <FocusTrap />
            {open.map(({ id, content }) => (
              <Fragment key={id}>{content}</Fragment>
            ))}
          </BottomSheetModalProvider>
        )}
      </View>
    </ModalContext>
  )
}
