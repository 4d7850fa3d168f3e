/*
 * Lists the component families and shows the chosen one, with a header that leads back to the list
 * and switches between light and dark. One name in state decides what is shown: a name that
 * families doesn't know, the empty one included, gives the list. The page is wrapped in the
 * dialog, modal and bottom sheet hosts.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Header, ListItem, ModalHost } from '@/components'
import { Metrics, useTheme } from '@/theme'
import { Content, Layout } from '@/ui'
import { DialogHost } from '../dialogs/DialogHost'
import { families } from './families'

const styles = StyleSheet.create({ page: { padding: Metrics.margin } })

const names = Object.keys(families)

const Page = () => {
  const { theme, setTheme } = useTheme()
  // The query is read once, on mount, so ?show= with a family's name opens it directly. Later
  // presses change the state but not the address.
  const [name, setName] = useState(() => new URLSearchParams(globalThis.location.search).get('show') ?? '')
  const States = families[name]
  // Both branches render a Content in the same place; the key makes React mount a new one for a
  // family instead of reusing the list's, scroll position included.
  return (
    <Layout>
      <Header
        title={States ? name : 'Components'}
        hasBackButton={Boolean(States)}
        onLeftPartClick={() => setName('')}
        rightPartText={theme.isDark ? 'Light' : 'Dark'}
        onRightPartClick={() => setTheme(theme.isDark ? 'light' : 'dark')}
      />
      {States ? (
        <Content key={name} scrollable style={styles.page}>
          <States />
        </Content>
      ) : (
        <Content scrollable>
          {names.map((title) => (
            <ListItem key={title} title={title} onPress={() => setName(title)} />
          ))}
        </Content>
      )}
    </Layout>
  )
}

/** Shows the basic components of the kit in their states. */
export const KitPage = () => (
  <DialogHost>
    <ModalHost>
      <BottomSheetModalProvider>
        <Page />
      </BottomSheetModalProvider>
    </ModalHost>
  </DialogHost>
)
