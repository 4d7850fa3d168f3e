import type { ReactNode, Ref } from 'react'
import type { ScrollView } from 'react-native'
import { StyleSheet } from 'react-native'
import { Metrics } from '@/theme'
import { Button, Content, Footer, Heading } from '@/ui'

interface StepPageProps {
  /** Without one the children bring their own heading. */
  title?: string
  children: ReactNode
  scrollRef?: Ref<ScrollView>
  canContinue?: boolean
  isBusy?: boolean
  onContinue: () => unknown
}

const { grid, margin } = Metrics

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: margin },
  title: { marginTop: grid * 2, marginBottom: grid * 6 },
})

/** The usual page of a step: a title, what it asks, and "Continue". */
export const StepPage = ({
  title,
  children,
  scrollRef,
  canContinue = true,
  isBusy = false,
  onContinue,
}: StepPageProps) => (
  <>
    <Content ref={scrollRef} scrollable style={styles.page}>
      {Boolean(title) && (
        <Heading size={32} style={styles.title}>
          {title}
        </Heading>
      )}
      {children}
    </Content>
    <Footer>
      <Button
        title="Continue"
        block
        disabled={isBusy || !canContinue}
        loading={isBusy}
        onPress={onContinue}
      />
    </Footer>
  </>
)
