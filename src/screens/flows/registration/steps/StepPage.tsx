import type { ReactNode, Ref } from 'react'
import { useEffect } from 'react'
import type { ScrollView } from 'react-native'
import { Keyboard, StyleSheet } from 'react-native'
import { CoverableView } from '@/components'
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
  resting: { pointerEvents: 'none' },
})

/** The usual page of a step: a title, what it asks, and "Continue". */
export const StepPage = ({
  title,
  children,
  scrollRef,
  canContinue = true,
  isBusy = false,
  onContinue,
}: StepPageProps) => {
  // Closes the keyboard while the page is sent: what is typed then would stay in sight, but never reach the platform.
  useEffect(() => {
    if (isBusy) Keyboard.dismiss()
  }, [isBusy])
  return (
    <>
      <Content ref={scrollRef} scrollable style={styles.page}>
        {Boolean(title) && (
          <Heading size={32} style={styles.title}>
            {title}
          </Heading>
        )}
        <CoverableView isCovered={isBusy} style={isBusy && styles.resting}>
          {children}
        </CoverableView>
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
}
