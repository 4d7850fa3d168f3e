import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Metrics } from '@/theme'
import { Layout, Spinner } from '@/ui'
import { LogoutLink } from './LogoutLink'

/** Milliseconds after which the client is offered a way out. */
const patience = 10_000

const styles = StyleSheet.create({
  centre: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  out: { flex: 1, justifyContent: 'flex-end', padding: Metrics.margin },
})

/** The first load after a sign-in. It ends also when parts of it fail, but a lost connection takes its time. */
export const LoadingModal = ({ onLogOut }: { onLogOut: (reason: string) => void }) => {
  const [isSlow, setIsSlow] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), patience)
    return () => clearTimeout(timer)
  }, [])
  return (
    <Layout safeBottom>
      <View accessible accessibilityLabel="Loading" accessibilityRole="progressbar" style={styles.centre}>
        <Spinner />
      </View>
      {isSlow && (
        <View style={styles.out}>
          <LogoutLink onLogOut={() => onLogOut('Explicit logout')} />
        </View>
      )}
    </Layout>
  )
}
