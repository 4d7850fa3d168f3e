import type { ReactNode } from 'react'
import { useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { CoverableView } from '@/components'
import { questions } from '@/device'
import { Dialog } from './Dialog'

type DialogHostProps = {
  /** Draws what the lock screens ask; else what the app below the lock asks. */
  isFromLock?: boolean
  children: ReactNode
}

const styles = StyleSheet.create({ whole: { flex: 1 } })

/** Draws over its children the questions for which a browser has no dialog; phones ask by themselves. */
export const DialogHost = ({ isFromLock = false, children }: DialogHostProps) => {
  const all = useSyncExternalStore(questions.subscribe, questions.getAll)
  const question = all.filter((one) => one.isFromLock === isFromLock).at(-1)
  return (
    <View style={styles.whole}>
      <CoverableView isCovered={Boolean(question)}>{children}</CoverableView>
      {question && <Dialog key={question.id} question={question} />}
    </View>
  )
}
