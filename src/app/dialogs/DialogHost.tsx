import type { ReactNode } from 'react'
import { useSyncExternalStore } from 'react'
import { StyleSheet, View } from 'react-native'
import { CoverableView } from '@/components'
import { questions } from '@/device'
import { Dialog } from './Dialog'

type DialogHostProps = {
  /** Whether to draw the questions of the lock screens; by default those of the app below the lock. */
  isFromLock?: boolean
  children: ReactNode
}

const styles = StyleSheet.create({ whole: { flex: 1 } })

/** Draws questions over its children in a browser, which has no such dialogs. Phones show their own. */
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
