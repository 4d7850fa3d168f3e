import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Header } from '@/components'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Layout, useAnchorProvider } from '@/ui'

interface FormPageProps {
  /** The name of this page, by which its anchors are reached. */
  name: string
  title: string
  isBusy: boolean
  isSent: boolean
  onSubmit: () => unknown
  /** In place of going back. */
  onBack?: () => void
  children: ReactNode
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { padding: margin, gap: grid * 8 },
  // Nothing can be changed while the form is being sent.
  busy: { pointerEvents: 'none' },
})

/** The frame of both applications. */
export const FormPage = ({ name, title, isBusy, isSent, onSubmit, onBack, children }: FormPageProps) => {
  const { scrollableRef } = useAnchorProvider(name)
  return (
    <Layout keyboard customHeader>
      <Header title={title} hasBackButton onLeftPartClick={onBack} />
      <Content ref={scrollableRef} scrollable testID={name}>
        {/* Otherwise a phone has this view only while it is busy, and takes the whole form out of the window each time. */}
        <View collapsable={false} style={[styles.page, isBusy && styles.busy]}>
          {children}
        </View>
      </Content>
      <Footer type="paper">
        <Button title="Submit" block loading={isBusy} disabled={isBusy || isSent} onPress={onSubmit} />
      </Footer>
    </Layout>
  )
}
